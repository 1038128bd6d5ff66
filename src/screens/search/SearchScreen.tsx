import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { MapContextProvider } from '@/map/contexts/MapContext';
import { Search } from './Search';
import { useSearchParams } from './useSearchParams';

const REMOUNT_MS = 10;

/** The Search tab's first screen. Its parameter `reset` starts it afresh. */
export function SearchScreen() {
  const isFocused = useIsFocused();
  const { reset, clear } = useSearchParams();
  const [isVisible, setIsVisible] = useState(true);

  useEffect(() => {
    if (!reset || !isFocused) return;
    setIsVisible(false);
    setTimeout(() => {
      clear();
      setIsVisible(true);
    }, REMOUNT_MS);
  }, [reset, isFocused, clear]);

  if (!isVisible) return null;
  // Around the whole screen: the top bar and the first search move the camera too.
  return (
    <MapContextProvider>
      <Search />
    </MapContextProvider>
  );
}
