export interface Facebook {
  /** Whether campers can sign in with it. */
  isAvailable: boolean;
  initialize(appId: string): void;
  logEvent(name: string): void;
  logPurchase(amount: number, currency: string): void;
  logIn(permissions: string[]): Promise<{ isCancelled: boolean }>;
  logOut(): void;
  getAccessToken(): Promise<string | null>;
}
