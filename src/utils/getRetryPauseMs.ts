const FIRST_MS = 500;
const LONGEST_MS = 30_000;

/** How long to wait before another try: a short fault ends at once, a long one isn't made worse by everybody's tries. */
export const getRetryPauseMs = (failures: number) => Math.min(FIRST_MS * 2 ** (failures - 1), LONGEST_MS);
