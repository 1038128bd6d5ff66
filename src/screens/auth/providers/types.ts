import type { User } from '@/store/models/resources';

export type AuthProvider = 'apple' | 'facebook' | 'google';

export interface ThirdPartyAuthProps {
  border?: boolean;
  /** Time to cover the screen: the provider's own sign-in opens. */
  onAuthStarted(): void;
  /** There is no user record when the sign-in was one without a connection. */
  onAuthenticated(user: User | null | undefined, provider: AuthProvider): void;
  /** Called without an error when the user cancelled. */
  onAuthFailed(error?: unknown): void;
}
