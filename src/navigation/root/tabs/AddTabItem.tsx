import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

/** Whatever leads to the Add tab is sent back at once: it is no screen. */
export function AddTabItem() {
  const navigation = useNavigation();
  useFocusEffect(useCallback(() => navigation.goBack(), [navigation]));
  return null;
}
