import type { StandInProvider } from './askTester';

export const hasSignInStandIn = false;

/** Phones have the providers' SDKs; they stay off until they have an account. */
export async function askProvider(provider: StandInProvider): Promise<never> {
  throw new Error(`${provider} sign-in is not set up`);
}
