import { type ReactNode, useState } from 'react';
import { LoadingOverlay } from '@/components';
import type { AuthStep } from '../exits/getAuthExit';
import { useAuthExit } from '../exits/useAuthExit';
import { hasProviders, ThirdPartyAuth } from './ThirdPartyAuth';

interface Props {
  step: Extract<AuthStep, `${string}Provider`>;
  /** Covers the screen in place of this component: phones show one veil at a time. */
  setIsLoading?(isLoading: boolean): void;
  /** Sets the buttons apart from other ways to go on. */
  above?: ReactNode;
  below?: ReactNode;
}

/** The providers' buttons on a screen of the sign-in flow, which moves on once one has vouched for the user. */
export function ProviderChoice({ step, setIsLoading: setOuterLoading, above, below }: Props) {
  const leave = useAuthExit();
  const [isLoading, setOwnLoading] = useState(false);
  const setIsLoading = setOuterLoading ?? setOwnLoading;
  if (!hasProviders()) return null;
  return (
    <>
      {above}
      <ThirdPartyAuth
        border
        onAuthStarted={() => setIsLoading(true)}
        onAuthFailed={() => setIsLoading(false)}
        onAuthenticated={(user, provider) => {
          setIsLoading(false);
          leave(step, user, provider);
        }}
      />
      {below}
      <LoadingOverlay isLoading={isLoading} />
    </>
  );
}
