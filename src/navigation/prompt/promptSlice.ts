import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import type { ColorToken } from '@/components/theme/theme';
import { ActionTypes } from '@/store/ActionTypes';

export interface PromptButtonConfig {
  label: string;
  action?: () => void;
  /** A theme token, such as "$colors-interactionPrimary". */
  fontColor?: ColorToken;
  primaryButton?: boolean;
}

export interface PromptConfig {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  description?: string;
  customJsx?: ReactNode;
  overlayPressDismisses?: boolean;
  leftButtonConfig?: PromptButtonConfig;
  rightButtonConfig: PromptButtonConfig;
}

export interface PromptState {
  config: PromptConfig | null;
  /** Belongs to the marketing prompt; only kept here. */
  marketingConfig: unknown;
}

const initialPromptState: PromptState = { config: null, marketingConfig: null };

// Without working copies: those would freeze the view elements that a configuration may hold.
export function promptReducer(
  state: PromptState = initialPromptState,
  action: { type: string; payload?: unknown },
): PromptState {
  switch (action.type) {
    case ActionTypes.SHOW_PROMPT:
      return { ...state, config: action.payload as PromptConfig };
    case ActionTypes.DISMISS_PROMPT:
      return { ...state, config: null };
    case ActionTypes.SET_MARKETING_PROMPT_CONFIG:
      return { ...state, marketingConfig: action.payload };
    default:
      return state;
  }
}

export const showPrompt = (config: PromptConfig) => ({ type: ActionTypes.SHOW_PROMPT, payload: config });
export const dismissPrompt = () => ({ type: ActionTypes.DISMISS_PROMPT });
export const setMarketingPromptConfig = (config: unknown) => ({
  type: ActionTypes.SET_MARKETING_PROMPT_CONFIG,
  payload: config,
});

type WithPrompt = { prompt?: PromptState };
export const selectPromptConfig = (state: WithPrompt) => state.prompt?.config ?? null;
export const selectMarketingPromptConfig = (state: WithPrompt) => state.prompt?.marketingConfig ?? null;
