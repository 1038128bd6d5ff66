export interface GoogleSignIn {
  isAvailable: boolean;
  configure(webClientId: string): void;
  /** Lets the system offer an update of Google Play services; rejects when they stay missing. */
  ensurePlayServices(): Promise<void>;
  /** The ID token; null when the user cancelled or no token came. */
  signIn(): Promise<string | null>;
  /** Whether an error of `signIn` says that another sign-in is still open. */
  isInProgressError(error: unknown): boolean;
  hasCurrentUser(): boolean;
  revokeAccess(): Promise<void>;
  signOut(): Promise<void>;
}
