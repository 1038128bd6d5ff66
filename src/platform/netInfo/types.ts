export interface NetInfoState {
  type: string;
  isConnected: boolean | null;
  /** Null while it is not known yet. */
  isInternetReachable: boolean | null;
  details: Record<string, unknown> | null;
}

export interface NetInfo {
  fetch(): Promise<NetInfoState>;
  /** Reports the present state soon after the call, then each change. Returns the end of the subscription. */
  addEventListener(listener: (state: NetInfoState) => void): () => void;
  configure(options: { shouldFetchWiFiSSID: boolean }): void;
}
