import { Text } from '@/components';
import { useToast } from '@/navigation/toast/ToastProvider';
import { navigateNext } from '@/utils/navigateNext';

/** Shows a short text once the screen has closed; every change of screens clears the toasts of before. */
export function useNotice() {
  const { queueToast } = useToast();
  return (text: string) =>
    navigateNext(() =>
      queueToast(
        {
          backgroundColor: '$colors-baseWhite',
          renderToast: () => <Text.BodySmall fontColor="$colors-baseBrown">{text}</Text.BodySmall>,
        },
        'xLarge',
      ),
    );
}
