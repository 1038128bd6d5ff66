export type DataFields = Record<string, unknown>;

export interface PushAttribution {
  campaignId: number;
  templateId: number;
  messageId: string;
}

export interface IterableOptions {
  pushIntegrationName: string;
  /** Both answer whether the app handled it. */
  onUrl(url: string): boolean;
  onCustomAction(type: string): boolean;
}

export interface Iterable {
  /** Resolves to whether the service is ready. */
  initialize(apiKey: string, options: IterableOptions): Promise<boolean>;
  getEmail(): Promise<string | null>;
  setEmail(email: string): void;
  trackEvent(name: string, dataFields: DataFields): void;
  /** Nested objects replace the stored ones. */
  updateUser(dataFields: DataFields): void;
  trackPushOpen(push: PushAttribution, dataFields: DataFields): void;
  getAttributionInfo(): Promise<PushAttribution | undefined>;
}
