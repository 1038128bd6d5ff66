import { Text } from '@/components/text';
import type { SpacingName } from '@/components/theme';
import { navigateNext } from '@/utils/navigateNext';
import { useToast } from './ToastProvider';

/** Shows a short text once the screen has closed; every change of screens clears the toasts of before. */
export function useNotice() {
  const { queueToast } = useToast();
  return (text: string, bottomSpacing: SpacingName = 'xLarge') =>
    navigateNext(() =>
      queueToast(
        {
          backgroundColor: '$colors-baseWhite',
          renderToast: () => <Text.BodySmall fontColor="$colors-baseBrown">{text}</Text.BodySmall>,
        },
        bottomSpacing,
      ),
    );
}
