import type { AppDispatch, AppThunk } from '@/store/types';

type Step = AppThunk<Promise<unknown>>;

/** Takes note of how to take back what is about to be done. */
export type AddUndo = (step: Step) => void;

let lastUndo: Promise<unknown> = Promise.resolve();

/** Ends when everything that failed so far has been taken back: what came sooner would be undone as well. */
export const waitForUndo = () => lastUndo;

function undo(steps: Step[], dispatch: AppDispatch) {
  const attempts = steps.map(async (step) => dispatch(step));
  lastUndo = Promise.allSettled([lastUndo, ...attempts]);
}

/** Runs a change of several requests. When one fails, what the others did is taken back, the last first. */
export const undoable =
  <Result>(change: (addUndo: AddUndo) => AppThunk<Promise<Result>>): AppThunk<Promise<Result>> =>
  async (dispatch) => {
    await waitForUndo();
    const steps: Step[] = [];
    try {
      return await dispatch(change((step) => steps.unshift(step)));
    } catch (error) {
      undo(steps, dispatch);
      throw error;
    }
  };
