export interface AppleCredential {
  user: string;
  authorizationCode: string | null;
  fullName: Record<string, string | null> | null;
  realUserStatus: number;
}

export interface AppleSignIn {
  isAvailable: boolean;
  /** Asks for the e-mail address and the full name. */
  signIn(): Promise<AppleCredential>;
  isAuthorized(user: string): Promise<boolean>;
  /** Whether an error of `signIn` says that the user closed the sheet. */
  isCancelledError(error: unknown): boolean;
}
