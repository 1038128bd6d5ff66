interface RunningDownload {
  controller: AbortController;
  /** Resolves when its steps have ended, however they did. */
  ended: Promise<void>;
}

/** At most one; its files have one place on the device. */
const running: RunningDownload[] = [];

export const countRunning = () => running.length;

/** A cancelled one only tidies up, and the next may be asked for. */
export const isDownloadRunning = () => running.some(({ controller }) => !controller.signal.aborted);

/** A cancelled download still has its files to delete. */
export async function untilCancelledEnded(): Promise<void> {
  while (running[0]?.controller.signal.aborted) await running[0].ended;
}

export const cancelDownload = () => running[0]?.controller.abort();

/** Lists a download for as long as its steps take. */
export function run(work: (signal: AbortSignal) => Promise<void>): Promise<void> {
  const controller = new AbortController();
  const result = work(controller.signal);
  const entry: RunningDownload = { controller, ended: result.catch(() => undefined) };
  running.push(entry);
  return result.finally(() => running.splice(running.indexOf(entry), 1));
}
