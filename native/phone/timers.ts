type Start = (callback: (...args: unknown[]) => void, delay?: number, ...args: unknown[]) => NodeJS.Timeout;

const startTimer = setTimeout;
const started: NodeJS.Timeout[] = [];
let isOver = false;

const track =
  (start: Start): Start =>
  (...args) => {
    const timer = start(...args);
    if (isOver) clearTimeout(timer);
    else started.push(timer);
    return timer;
  };

/** An app polls and waits for as long as it runs: its timers have to end with the test. */
export function trackTimers() {
  Object.assign(globalThis, { setTimeout: track(setTimeout), setInterval: track(setInterval) });
}

/** A wait of the test's own, which no end of the app's timers stops. */
export const pause = (ms: number) => new Promise<void>((resolve) => startTimer(resolve, ms));

export function stopTimers() {
  isOver = true;
  for (const timer of started) clearTimeout(timer);
}
