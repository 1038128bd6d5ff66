import { useEffect } from 'react';
import { ScrollView } from '@/components';
import { useAnimatedHeader } from '@/navigation/headers';
import { useRouteParams } from '@/navigation/useRouteParams';
import { selectMapPacks } from '@/offline/mapPacksSlice';
import { selectIsOffline } from '@/store/network/networkSelectors';
import { selectCanDownloadOverCellular } from '@/store/orvo/orvoSelectors';
import { useAppSelector } from '@/store/react';
import { NoAreas } from './NoAreas';
import { OfflineAreaItem } from './OfflineAreaItem';
import { useAddArea } from './useAddArea';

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
