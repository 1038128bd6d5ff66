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
  /** Takes the name from another tab that was told to end its work. */
  free(name: string): void;
  /** Waits for an answer. A tab may sleep meanwhile: it hears what the others have saved before it acts on it. */
  waitFor<Result>(answer: Promise<Result>): Promise<Result>;
  /** `exchange` saves what is due and reads what other tabs have saved. It never fails. */
  start(exchange: () => Promise<void>): void;
}
