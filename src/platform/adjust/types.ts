/** A record of the SDK as it came; its fields are only passed on. */
export type AdjustRecord = Record<string, unknown>;

export interface AdjustFailure extends AdjustRecord {
  message: string;
}

export interface AdjustCallbacks {
  onSessionSucceeded(session: AdjustRecord): void;
  onSessionFailed(failure: AdjustFailure): void;
  onEventFailed(failure: AdjustFailure): void;
  onAttributionChanged(attribution: AdjustRecord): void;
  onDeferredDeepLink(url: string): void;
  onSkanUpdated(update: { error?: string } & AdjustRecord): void;
}

export interface Adjust {
  /** Starts the SDK with cost data and LinkMe on and the first session held back. */
  start(appToken: string, callbacks: AdjustCallbacks): void;
  endFirstSessionDelay(): void;
  getAdid(onAnswer: (adid: string | null) => void): void;
  trackEvent(token: string, callbackParams?: Record<string, string>): void;
  addGlobalCallbackParameter(key: string, value: string): void;
  removeGlobalCallbackParameters(): void;
  updateSkanConversionValue(
    fineValue: number,
    coarseValue: string,
    lockWindow: boolean,
    onAnswer: (error: string | null) => void,
  ): void;
  /** Records the click and expands the service's own short links; null when there is nothing to open. */
  resolveDeepLink(url: string, onAnswer: (resolved: string | null) => void): void;
  setOnline(isOnline: boolean): void;
}
