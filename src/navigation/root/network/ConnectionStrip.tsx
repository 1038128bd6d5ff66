import { type ReactNode, useEffect, useState } from 'react';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { Text } from '@/components/text';
import { View } from '@/components/view';
import { selectUserAppearsOffline } from '@/store/network/networkSelectors';
import { useAppSelector } from '@/store/react';

/** A connection that is back within this time was never missed. */
const LOSS_MS = 1000;

function useIsConnectionLost() {
  const appearsOffline = useAppSelector(selectUserAppearsOffline);
  const [isLost, setIsLost] = useState(false);
  useEffect(() => {
    if (!appearsOffline) return setIsLost(false);
    const timer = setTimeout(setIsLost, LOSS_MS, true);
    return () => clearTimeout(timer);
  }, [appearsOffline]);
  return isLost;
}

/**
 * Tells of a lost connection those whom no offline database, with its own bar, goes on serving. The screens make
 * room for the strip, so that it covers nothing of them.
 */
export function ConnectionStrip({ children }: { children?: ReactNode }) {
  const isLost = useIsConnectionLost();
  const insets = useSafeAreaInsets();
  return (
    <View style={{ flex: 1 }}>
      <SafeAreaInsetsContext value={isLost ? { ...insets, bottom: 0 } : insets}>
        <View style={{ flex: 1 }}>{children}</View>
      </SafeAreaInsetsContext>
      {isLost && (
        <View.Column
          role="status"
          alignItems="center"
          backgroundColor="$colors-interactionActive"
          style={{ paddingBottom: insets.bottom }}
        >
          <Text.BodyXSmallBold fontColor="$colors-baseWhite">You're Offline</Text.BodyXSmallBold>
        </View.Column>
      )}
    </View>
  );
}
