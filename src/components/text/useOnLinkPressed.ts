import { useCallback } from 'react';
import { openURL } from '@/services/urls';

export function useOnLinkPressed() {
  return useCallback((url: string) => {
    void openURL(url);
    return true;
  }, []);
}
