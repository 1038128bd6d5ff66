import { persistor } from '@/store/store';
import { QuarvelError } from '@/utils/errors';
import { resolver } from '@/utils/resolver';

const RESTORE_LIMIT_MS = 3000;

export const isRestored = () => persistor.getState().bootstrapped;

/** Resolves when the saved state is in place, however late that is. */
export function waitForRestore(): Promise<void> {
  const restored = resolver<void>();
  const check = () => {
    if (!isRestored()) return false;
    restored.resolve();
    return true;
  };
  if (!check()) {
    const unsubscribe = persistor.subscribe(() => {
      if (check()) unsubscribe();
    });
  }
  return restored;
}

/** The same, but it fails when that takes too long. */
export function waitForSavedState(): Promise<void> {
  const gate = resolver<void>();
  waitForRestore().then(gate.resolve);
  setTimeout(
    () => gate.reject(new QuarvelError('Store took more than three seconds to persist')),
    RESTORE_LIMIT_MS,
  );
  return gate;
}
