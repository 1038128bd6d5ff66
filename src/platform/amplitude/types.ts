export interface AmplitudeOptions {
  flushIntervalMs: number;
  tracksSessions: boolean;
}

/** Nothing here fails to its caller later on: the client queues and delivers by itself. */
export interface Amplitude {
  initialize(apiKey: string, options: AmplitudeOptions): void;
  setUserId(userId: string | undefined): void;
  track(name: string, properties: Record<string, unknown>): void;
  identify(userProperties: Record<string, string>): void;
  flush(): void;
}
