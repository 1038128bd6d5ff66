import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import { useDisableAndroidBack } from '@/components';

function BackGuard() {
  useDisableAndroidBack();
  return null;
}

/** Keeps Android's back button from leaving the screen. A prompt stands in no screen. */
export const MarketingDisableBack = () => (useContext(NavigationContext) ? <BackGuard /> : null);
