import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

/** The way out of the flow that adds a campground: back to where it was opened, from any of its screens. */
export function useAddCampground() {
  const navigation = useNavigation();
  const exit = useCallback(() => {
    const flow = navigation.getParent();
    if (flow?.canGoBack()) flow.goBack();
    else flow?.navigate('Root');
  }, [navigation]);
  return { exit };
}
