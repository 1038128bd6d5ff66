import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { LoadingRing } from '@/components/fetched';
import { OfflineMessage } from '@/components/offlineGuard/OfflineMessage';
import { View } from '@/components/view';
import { selectIsOffline } from '@/store/network/networkSelectors';
import { useAppSelector } from '@/store/react';
import { PlainScreen } from './PlainScreen';

/** Most code comes sooner, and a ring that flashes up only disturbs. */
const PATIENCE_MS = 500;

type Navigation = NavigationProp<ParamListBase>;

/** Whether a page lies beneath. The first pages of the tabs have none, though Android's back button leads on. */
function hasPageBeneath(navigation?: Navigation): boolean {
  const state = navigation?.getState();
  if (state?.type !== 'stack') return false;
  return state.index > 0 || hasPageBeneath(navigation?.getParent());
}

function Waiting() {
  const isOffline = useAppSelector(selectIsOffline);
  return (
    <View.Column flex justifyContent="center" padding="mediumLarge">
      {isOffline ? (
        <OfflineMessage text="This page isn’t on your device. It will load when you’re back online." />
      ) : (
        <LoadingRing />
      )}
    </View.Column>
  );
}

/** Stands in the place of a screen whose code is on its way. It comes by itself, also after a lost connection. */
export function LoadingScreen() {
  const navigation = useNavigation<Navigation>();
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    <PlainScreen title="" hideBack={!hasPageBeneath(navigation)}>
      {isLate && <Waiting />}
    </PlainScreen>
  );
}
