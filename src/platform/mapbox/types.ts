export interface MapboxSettings {
  setAccessToken(token: string): void;
  setTelemetryEnabled(enabled: boolean): void;
}
