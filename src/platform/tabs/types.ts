/**
 * The tabs of a browser are one app: each reads and saves at any time. What only one of them may do at a time has a
 * name here. Such work begins with all that the others have saved, and they have all that it has saved when it ends.
 * Within its tab it may run several times at once.
 */
export interface Tabs {
  /** Does the work once no other tab is at it. After `patienceMs` that tab counts as asleep. */
  alone<Result>(name: string, work: () => Promise<Result>, patienceMs?: number): Promise<Result>;
  /** Leaves the work to another tab that is at it, however long it takes, even asleep. */
  unlessElsewhere<Result>(name: string, work: () => Promise<Result>): Promise<Result | undefined>;
  /** `exchange` saves what is due and reads what other tabs have saved. It never fails. */
  start(exchange: () => Promise<void>): void;
}
