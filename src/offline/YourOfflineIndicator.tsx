import { Text, View } from '@/components';
import { selectIsOfflineMode } from '@/store/network/networkSelectors';
import { useAppSelector } from '@/store/react';

/** The bar at the bottom of its container while the app answers from the offline database. */
export function YourOfflineIndicator() {
  if (!useAppSelector(selectIsOfflineMode)) return null;
  return (
    <View.Column
      alignItems="center"
      backgroundColor="$colors-interactionActive"
      style={{ position: 'absolute', left: 0, right: 0, bottom: 0 }}
    >
      <Text.BodyXSmallBold fontColor="$colors-baseWhite">You're Offline</Text.BodyXSmallBold>
    </View.Column>
  );
}
