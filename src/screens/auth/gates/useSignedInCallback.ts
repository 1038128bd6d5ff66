import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useAppStore } from '@/store/react';
import { selectIsAuthenticated } from '@/store/session/sessionSelectors';
import { type ProtectedCallbackOptions, useAuthProtectedCallback } from './useAuthProtectedCallback';

/** A save that takes an account. When the session ends under it, the sign-in comes, and it runs again after that. */
export function useSignedInCallback<Args extends unknown[]>(
  save: (...args: Args) => unknown,
  options?: ProtectedCallbackOptions,
) {
  const { getState } = useAppStore();
  const navigation = useSafeNavigation();
  const signInAndSave = useAuthProtectedCallback(save, {
    resumeAfterAuth: true,
    resetAfterRun: true,
    ...options,
  });
  return async (...args: Args) => {
    if (selectIsAuthenticated(getState())) await save(...args);
    if (!selectIsAuthenticated(getState()) && navigation.isFocused()) signInAndSave(...args);
  };
}
