export interface Facebook {
  initialize(appId: string): void;
  logEvent(name: string): void;
  logPurchase(amount: number, currency: string): void;
  logIn(permissions: string[]): Promise<{ isCancelled: boolean }>;
  logOut(): void;
  getAccessToken(): Promise<string | null>;
}
