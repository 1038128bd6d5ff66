import { buildSettings } from '@/utils/buildSettings';
import { platformLog } from '../log';
import type { ProviderAnswer, StandInProvider } from './askTester';

export const hasSignInStandIn = buildSettings.ENV !== 'prod';

/** Browsers have none of the providers' SDKs: in development builds the tester chooses what a provider answers. */
export async function askProvider(provider: StandInProvider): Promise<ProviderAnswer> {
  platformLog.record(`${provider.toLowerCase()}SignIn`, 'signIn');
  if (!hasSignInStandIn) throw new Error(`${provider} sign-in is not available in the browser`);
  const { askTester } = await import('./askTester');
  const answer = await askTester(provider);
  if (answer.outcome === 'failure') throw new Error(`${provider} sign-in failed`);
  return answer;
}
