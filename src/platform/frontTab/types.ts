interface Handlers {
  /** Reads what is saved. Never fails. This tab is the owner as soon as that is done. */
  read(): Promise<void>;
  /** Writes what is due, before another tab takes over. */
  write(): Promise<void>;
}

/**
 * Of several tabs, the one that the user is in owns what the app saves: only it writes there, and only it sends what
 * waits and renews tokens.
 */
export interface FrontTab {
  isOwner(): boolean;
  whenOwner(): Promise<void>;
  /** Another tab takes over only after this work, or when it takes too long. */
  finishFirst<Result>(work: Promise<Result>): Promise<Result>;
  /** Reads now, and again whenever the user comes back from another tab. */
  start(handlers: Handlers): void;
}
