import type { Jobs } from './jobs';

type JobName = keyof Jobs;

export interface Order {
  number: number;
  name: JobName;
  parameters: unknown[];
}

export interface Answer {
  number: number;
  result?: unknown;
  error?: string;
}

interface Waiting {
  resolve(result: unknown): void;
  reject(error: Error): void;
}

const waiting = new Map<number, Waiting>();
let lastNumber = 0;
let worker: Worker | undefined;

function finish({ number, result, error }: Answer) {
  const job = waiting.get(number);
  waiting.delete(number);
  if (error === undefined) job?.resolve(result);
  else job?.reject(new Error(error));
}

/** A worker whose code did not arrive, or that ran out of memory, answers nobody: the next job gets a new one. */
function giveUp({ message }: ErrorEvent) {
  worker?.terminate();
  worker = undefined;
  for (const number of [...waiting.keys()]) finish({ number, error: message || 'The worker ended' });
}

function getWorker(): Worker {
  if (!worker) {
    // Not `new URL(…)`: the bundler loses that form when it drops unused code.
    worker = new Worker(require.unstable_resolveWorker('./worker'));
    worker.onmessage = ({ data }: MessageEvent<Answer>) => finish(data);
    worker.onerror = giveUp;
  }
  return worker;
}

function send(name: JobName, parameters: unknown[]): Promise<unknown> {
  return new Promise((resolve, reject) => {
    lastNumber += 1;
    waiting.set(lastNumber, { resolve, reject });
    getWorker().postMessage({ number: lastNumber, name, parameters } satisfies Order);
  });
}

/** Runs a job beside the page. */
export async function runJob<Name extends JobName>(
  name: Name,
  ...parameters: Parameters<Jobs[Name]>
): Promise<Awaited<ReturnType<Jobs[Name]>>> {
  let run: (...given: unknown[]) => Promise<unknown> = (...given) => send(name, given);
  // There are no workers in tests. The build drops the branch, and with it a second copy of the worker's code.
  if (process.env.NODE_ENV === 'test') run = (await import('./jobs')).jobs[name] as typeof run;
  return (await run(...parameters)) as Awaited<ReturnType<Jobs[Name]>>;
}
