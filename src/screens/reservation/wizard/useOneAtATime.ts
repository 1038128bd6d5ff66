import { useCallback, useMemo, useRef, useState } from 'react';

export interface OneAtATime {
  isRunning: boolean;
  run<Result>(task: () => Promise<Result>): Promise<Result | undefined>;
}

/** Runs a task unless another one is still running. */
export function useOneAtATime(): OneAtATime {
  // A second press comes before the next drawing.
  const isBusy = useRef(false);
  const [isRunning, setIsRunning] = useState(false);
  const run = useCallback(async <Result>(task: () => Promise<Result>) => {
    if (isBusy.current) return undefined;
    isBusy.current = true;
    setIsRunning(true);
    try {
      return await task();
    } finally {
      isBusy.current = false;
      setIsRunning(false);
    }
  }, []);
  return useMemo(() => ({ isRunning, run }), [isRunning, run]);
}
