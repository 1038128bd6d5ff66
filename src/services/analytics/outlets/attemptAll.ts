/**
 * Starts every step at once, each whatever becomes of the others, and rejects with the first failure.
 * A step may throw, reject, or never answer.
 */
export async function attemptAll(steps: (() => unknown)[]): Promise<void> {
  await Promise.all(steps.map(async (step) => step()));
}

/** For calls whose outcome nobody waits for. */
export function attempt(...steps: (() => unknown)[]): void {
  attemptAll(steps).catch(() => undefined);
}
