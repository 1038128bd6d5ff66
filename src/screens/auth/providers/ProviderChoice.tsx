import { useState } from 'react';
import { LoadingOverlay } from '@/components';
import type { AuthStep } from '../exits/getAuthExit';
import { useAuthExit } from '../exits/useAuthExit';
import { ThirdPartyAuth } from './ThirdPartyAuth';

interface Props {
  step: Extract<AuthStep, `${string}Provider`>;
  /** Covers the screen in place of this component: phones show one veil at a time. */
  setIsLoading?(isLoading: boolean): void;
}

/** The providers' buttons on a screen of the sign-in flow, which moves on once one has vouched for the user. */
export function ProviderChoice({ step, setIsLoading: setOuterLoading }: Props) {
  const leave = useAuthExit();
  const [isLoading, setOwnLoading] = useState(false);
  const setIsLoading = setOuterLoading ?? setOwnLoading;
  return (
    <>
      <ThirdPartyAuth
        border
        onAuthStarted={() => setIsLoading(true)}
        onAuthFailed={() => setIsLoading(false)}
        onAuthenticated={(user, provider) => {
          setIsLoading(false);
          leave(step, user, provider);
        }}
      />
      <LoadingOverlay isLoading={isLoading} />
    </>
  );
}
