import { useEffect } from 'react';
import { Image, ScaledStyleSheet, ScrollView, Text, View } from '@/components';
import { useAnimatedHeader } from '@/navigation/headers';
import { showPrompt } from '@/navigation/prompt/promptSlice';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { selectMapPacks } from '@/offline/mapPacksSlice';
import { selectHasWifi, selectIsOffline } from '@/store/network/networkSelectors';
import { selectCanDownloadOverCellular } from '@/store/orvo/orvoSelectors';
import { useAppSelector, useAppStore } from '@/store/react';
import { OfflineAreaItem } from './OfflineAreaItem';

const wifiPrompt = showPrompt({
  title: 'WiFi Required',
  description: 'Connect to a network or edit your settings to allow downloads over cellular.',
  rightButtonConfig: { label: 'Ok' },
});

/** Begins a new map area, unless it could not be downloaded over this connection. */
function useAddArea() {
  const { dispatch, getState } = useAppStore();
  const { navigate } = useSafeNavigation();
  return () => {
    const state = getState();
    if (selectCanDownloadOverCellular(state) || selectHasWifi(state)) navigate('OfflineAreaSelection');
    else dispatch(wifiPrompt);
  };
}

function NoAreas() {
  return (
    <ScrollView topInset="header" bottomInset="bottom" contentContainerStyle={styles.page}>
      <Image uri="offline_maps_banner" width={172} height={152} resizeMode="contain" />
      <View.Column marginTop="large" paddingTop="large">
        <View style={styles.arrow}>
          <Image uri="arrow_jump" width={60} height={60} resizeMode="contain" />
        </View>
        <Text.Body textAlign="center">
          You currently do not have any offline maps. Tap on the plus icon above to create one!
        </Text.Body>
      </View.Column>
    </ScrollView>
  );
}

/** The map areas that are kept on the device. */
export function OfflineAreas() {
  const { createIfEmpty } = useRouteParams<'OfflineAreas'>();
  const mapPacks = useAppSelector(selectMapPacks);
  const isOffline = useAppSelector(selectIsOffline);
  const canUseCellular = useAppSelector(selectCanDownloadOverCellular);
  const add = useAddArea();
  const isEmpty = mapPacks.length === 0;

  useAnimatedHeader({
    title: 'Offline Maps',
    leftBack: true,
    rightIcon: {
      icon: 'plus',
      tintColor: '$colors-baseBlack',
      backgroundColor: '$colors-baseNeutral',
      onPress: add,
    },
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: the setting counts too, and `add` is new with each render
  useEffect(() => {
    if (createIfEmpty && isEmpty && !isOffline) add();
  }, [createIfEmpty, isEmpty, isOffline, canUseCellular]);

  if (isEmpty) return <NoAreas />;
  return (
    <ScrollView topInset="header" bottomInset="bottom">
      {mapPacks.map((mapPack) => (
        <OfflineAreaItem key={mapPack.id} mapPack={mapPack} />
      ))}
    </ScrollView>
  );
}

const styles = ScaledStyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: '@large' },
  arrow: { position: 'absolute', top: '-24@vs', right: 0 },
});
