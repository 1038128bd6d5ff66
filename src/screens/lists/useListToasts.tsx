import { useMemo } from 'react';
import { type ColorToken, Text } from '@/components';
import { useToast } from '@/navigation/toast/ToastProvider';

/** Short notices of the list screens, above what is `bottomOffset` high. Each takes the place of those before. */
export function useListToasts(bottomOffset?: number) {
  const { queueToast, clearToast } = useToast();
  return useMemo(() => {
    const show = (backgroundColor: ColorToken, text: string) => {
      clearToast();
      const renderToast = () => <Text.BodySmall fontColor="$colors-baseWhite">{text}</Text.BodySmall>;
      queueToast({ backgroundColor, renderToast, bottomOffset }, 'large');
    };
    return {
      showDone: (text: string) => show('$colors-interactionActive', text),
      showFailure: (text: string) => show('$colors-interactionErrorRed', text),
    };
  }, [queueToast, clearToast, bottomOffset]);
}
