import { useFocusEffect } from '@react-navigation/native';
import { createContext, useCallback, useContext } from 'react';

export interface FocusedScreen {
  /** The step that last came to the front. */
  focusedScreen?: string;
  setFocusedScreen(name: string): void;
}

export const FocusedScreenContext = createContext<FocusedScreen>({ setFocusedScreen: () => undefined });

export const useFocusedScreen = () => useContext(FocusedScreenContext);

/** Tells the wizard's header that this step is in front. */
export function useFocus(name: string) {
  const { setFocusedScreen } = useFocusedScreen();
  useFocusEffect(useCallback(() => setFocusedScreen(name), [setFocusedScreen, name]));
}
