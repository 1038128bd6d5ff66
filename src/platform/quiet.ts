/** For what an outside SDK is merely told: neither a failure now nor one later reaches the caller. */
export const quiet =
  <Args extends unknown[]>(tell: (...args: Args) => unknown) =>
  (...args: Args): void => {
    try {
      Promise.resolve(tell(...args)).catch(() => undefined);
    } catch {
      // The SDK is missing, not set up or broken; the app works without it.
    }
  };
