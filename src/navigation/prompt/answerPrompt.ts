import type { AppThunk } from '@/store/types';
import { dismissPrompt, type PromptConfig, selectPromptConfig } from './promptSlice';

/** Closes the prompt and runs what the chosen button stands for. */
export const answerPrompt =
  (config: PromptConfig, action?: () => void): AppThunk<void> =>
  (dispatch, getState) => {
    // Of two quick presses only the first finds the prompt open.
    if (selectPromptConfig(getState()) !== config) return;
    // Closed first, so that the action may open the next prompt.
    dispatch(dismissPrompt());
    action?.();
  };

/** Leaving without a choice, by Escape or the back button: as the cancelling button, or the only one. */
export const leavePrompt =
  (config: PromptConfig): AppThunk<void> =>
  (dispatch) => {
    const { leftButtonConfig, rightButtonConfig, overlayPressDismisses } = config;
    const button = leftButtonConfig ?? rightButtonConfig;
    dispatch(answerPrompt(config, overlayPressDismisses ? undefined : button.action));
  };
