import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useLayoutEffect, useRef } from 'react';
import { useAppStore } from '@/store/react';
import { selectIsAuthenticated } from '@/store/session/sessionSelectors';
import { useAuthExit } from '../exits/useAuthExit';

/** The choice of a way to sign in has nothing to offer to who comes to it signed in. */
export function useSignedInExit() {
  const { getState } = useAppStore();
  const leave = useAuthExit();
  const latestLeave = useRef(leave);
  useLayoutEffect(() => {
    latestLeave.current = leave;
  });
  useFocusEffect(
    useCallback(() => {
      if (!selectIsAuthenticated(getState())) return;
      // The navigators around a screen that has just been drawn are still taking note of it.
      const timer = setTimeout(() => latestLeave.current('choiceSignedIn'), 0);
      return () => clearTimeout(timer);
    }, [getState]),
  );
}
