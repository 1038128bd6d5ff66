import { useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { MapContextProvider } from '@/map/contexts/MapContext';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { Search } from './Search';

const REMOUNT_MS = 10;

/** The Search tab's first screen. Its parameter `reset` starts it afresh. */
export function SearchScreen() {
  const navigation = useSafeNavigation();
  const isFocused = useIsFocused();
  const { reset } = (useRoute().params ?? {}) as { reset?: boolean };
  const [isVisible, setIsVisible] = useState(true);

  useEffect(() => {
    if (!reset || !isFocused) return;
    setIsVisible(false);
    setTimeout(() => {
      navigation.setParams({ reset: undefined });
      setIsVisible(true);
    }, REMOUNT_MS);
  }, [reset, isFocused, navigation]);

  if (!isVisible) return null;
  // Around the whole screen: the top bar and the first search move the camera too.
  return (
    <MapContextProvider>
      <Search />
    </MapContextProvider>
  );
}
