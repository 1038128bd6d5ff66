import { useState } from 'react';
import { signIn } from '@/actions/session/signIn';
import { useAppDispatch } from '@/store/react';
import { updateUI } from '@/store/ui/uiSlice';
import type { AuthStep } from '../exits/getAuthExit';
import { useAuthExit } from '../exits/useAuthExit';

/** Submits a sign-in form, and moves on once somebody is signed in. */
export function useEmailSignIn(step: Extract<AuthStep, `${string}SignIn`>) {
  const dispatch = useAppDispatch();
  const leave = useAuthExit();
  const [isLoading, setIsLoading] = useState(false);

  const submit = async ({ username, password }: { username: string; password: string }) => {
    setIsLoading(true);
    try {
      const session = await dispatch(signIn({ username, password, grantType: 'password' }));
      if (session) leave(step, session.user);
    } catch {
      // The form shows the failed request.
    } finally {
      setIsLoading(false);
      dispatch(updateUI({ showGlobalLoadingOverlay: false }));
    }
  };

  return { isLoading, setIsLoading, submit };
}
