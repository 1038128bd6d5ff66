import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';

/** Shows the screen's header or, by default, hides it. */
export function useHeaderHidden(headerShown = false) {
  const navigation = useNavigation();
  useLayoutEffect(() => navigation.setOptions({ headerShown }), [navigation, headerShown]);
}
