/** How the user signed in last. The secret itself is never stored, only a salted digest of it. */
export interface StoredCredentials {
  grantType: string;
  username?: string;
  userInfo?: string;
  secretDigest: string;
}

export interface Session {
  authToken: string;
  refreshToken?: string;
  userId: string;
  slug: string;
  email: string;
  /** Absent in a session taken over from an earlier version of the app. */
  credentials?: StoredCredentials;
}

export interface SessionState {
  session: Session | null;
  /** The last session ever set. On phones it survives sign-out, for signing in without a connection. */
  sessionCache: Session | null;
  hasMigratedSession: boolean;
  sessionTimestamp?: string;
  previousSessionTimestamp?: string;
  secondsBetweenPreviousSession?: number;
  firstAppSession: boolean;
}
