import { type DependencyList, useCallback, useState } from 'react';

const isThenable = (value: unknown): value is PromiseLike<unknown> =>
  value !== null &&
  (typeof value === 'object' || typeof value === 'function') &&
  typeof (value as PromiseLike<unknown>).then === 'function';

/** Gives a function that raises an error in the component's next rendering, where the error boundary sees it. */
export function useErrorHandler() {
  const [failure, setFailure] = useState<{ error: unknown }>();
  if (failure) throw failure.error;
  return useCallback((error: unknown) => setFailure({ error }), []);
}

/** A memoised callback whose failures, thrown or rejected, show the error screen. */
export function useGuardedCallback<Args extends unknown[], Result>(
  callback: (...args: Args) => Result,
  dependencies: DependencyList,
) {
  const handleError = useErrorHandler();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names what the callback depends on
  return useCallback(
    (...args: Args): Result | undefined => {
      try {
        const result = callback(...args);
        if (!isThenable(result)) return result;
        return Promise.resolve(result).catch(handleError) as Result;
      } catch (error) {
        handleError(error);
      }
    },
    [handleError, ...dependencies],
  );
}
