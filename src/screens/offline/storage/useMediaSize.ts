import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useCachedDataService } from '@/offline/media/useCachedDataService';

/** Bytes of the pictures kept on the device, as of the last look at the screen. */
export function useMediaSize() {
  const { totalMediaSize, clearMedia } = useCachedDataService();
  const [size, setSize] = useState(totalMediaSize);
  useFocusEffect(useCallback(() => setSize(totalMediaSize()), [totalMediaSize]));

  const clear = () => {
    void clearMedia();
    setSize(0);
  };
  return { size, clear };
}
