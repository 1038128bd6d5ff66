import { Text, View } from '@/components';
import { selectIsOfflineMode } from '@/store/network/networkSelectors';
import { useAppSelector } from '@/store/react';

/** The bar below what its container shows while the app answers from the offline database. */
export function YourOfflineIndicator() {
  if (!useAppSelector(selectIsOfflineMode)) return null;
  return (
    <View.Column alignItems="center" backgroundColor="$colors-interactionActive">
      <Text.BodyXSmallBold fontColor="$colors-baseWhite">You're Offline</Text.BodyXSmallBold>
    </View.Column>
  );
}
