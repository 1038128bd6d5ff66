/** Runs jobs in the order in which they are added, `limit` at a time. */
export function createQueue(limit: number) {
  const waiting: (() => void)[] = [];
  let runningCount = 0;
  return async (job: () => Promise<void>): Promise<void> => {
    if (runningCount >= limit) await new Promise<void>((resolve) => waiting.push(resolve));
    else runningCount += 1;
    try {
      await job();
    } finally {
      // The slot goes to the next job.
      const next = waiting.shift();
      if (next) next();
      else runningCount -= 1;
    }
  };
}
