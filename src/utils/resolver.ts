import { QuarvelError } from './errors';

export type ResolverStatus = 'pending' | 'resolved' | 'rejected' | 'cancelled';

export interface Resolver<T> extends Promise<T> {
  resolve(value: T): void;
  reject(reason?: unknown): void;
  cancel(): void;
  getStatus(): ResolverStatus;
}

/** A promise that is settled from outside. Only the first settle counts. */
export function resolver<T = void>(): Resolver<T> {
  let status: ResolverStatus = 'pending';
  let succeed!: (value: T) => void;
  let fail!: (reason?: unknown) => void;
  const promise = new Promise<T>((resolve, reject) => {
    succeed = resolve;
    fail = reject;
  });
  // A cancelled resolver often has nobody left who waits for it.
  promise.catch(() => undefined);

  const settle = (next: ResolverStatus, act: () => void) => {
    if (status !== 'pending') return;
    status = next;
    act();
  };

  return Object.assign(promise, {
    resolve: (value: T) => settle('resolved', () => succeed(value)),
    reject: (reason?: unknown) => settle('rejected', () => fail(reason)),
    cancel: () => settle('cancelled', () => fail(new QuarvelError('promise cancelled'))),
    getStatus: () => status,
  });
}
