export interface FirebaseRemoteConfig {
  setMinimumFetchInterval(intervalMs: number): Promise<void>;
  /** Key to JSON text. */
  setDefaults(defaults: Record<string, string>): Promise<void>;
  fetchAndActivate(): Promise<boolean>;
  /** Key to text, of the defaults and the activated set; the activated ones win. */
  getAll(): Record<string, string>;
  /** Milliseconds since the epoch; nothing before the first fetch. */
  getLastFetchTime(): number | undefined;
}
