import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { BackHandler } from 'react-native';
import { isAndroid } from '@/utils/platform';

/** While the screen is focused, the hardware back button does nothing. */
export function useDisableAndroidBack(enabled = true) {
  useFocusEffect(
    useCallback(() => {
      if (!isAndroid || !enabled) return;
      const subscription = BackHandler.addEventListener('hardwareBackPress', () => true);
      return () => subscription.remove();
    }, [enabled]),
  );
}
