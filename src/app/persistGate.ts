import { persistor } from '@/store/store';
import { QuarvelError } from '@/utils/errors';
import { resolver } from '@/utils/resolver';

const RESTORE_LIMIT_MS = 3000;

/** Resolves when the saved state is in place; fails when that takes too long. */
export function waitForSavedState(): Promise<void> {
  const gate = resolver<void>();
  const check = () => {
    if (!persistor.getState().bootstrapped) return false;
    gate.resolve();
    return true;
  };
  if (!check()) {
    const unsubscribe = persistor.subscribe(() => {
      if (check()) unsubscribe();
    });
  }
  setTimeout(
    () => gate.reject(new QuarvelError('Store took more than three seconds to persist')),
    RESTORE_LIMIT_MS,
  );
  return gate;
}
