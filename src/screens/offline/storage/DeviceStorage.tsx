import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { Text } from '@/components';
import { TableRow, TableRowLabel } from '@/components/tableRow';
import { selectMapPacks, selectMapPacksTotalSize } from '@/offline/mapPacksSlice';
import { deleteAllMapPacks } from '@/offline/maps/deleteMapPack';
import { useCachedDataService } from '@/offline/media/useCachedDataService';
import { selectCanDownloadOverCellular } from '@/store/orvo/orvoSelectors';
import { updateOrvoSettings } from '@/store/orvo/orvoSlice';
import { useAppDispatch, useAppSelector } from '@/store/react';
import { formatBytes } from '@/utils/format';
import { useOptionSheet } from '../useOptionSheet';
import { DatabaseRow } from './DatabaseRow';
import { StorageDetail } from './StorageDetail';

/** Bytes of the pictures kept on the device, as of the last look at the screen. */
function useMediaSize() {
  const { totalMediaSize, clearMedia } = useCachedDataService();
  const [size, setSize] = useState(totalMediaSize);
  useFocusEffect(useCallback(() => setSize(totalMediaSize()), [totalMediaSize]));

  const clear = () => {
    void clearMedia();
    setSize(0);
  };
  return { size, clear };
}

function CellularRow() {
  const dispatch = useAppDispatch();
  const isAllowed = useAppSelector(selectCanDownloadOverCellular);
  const allow = (value: boolean) => dispatch(updateOrvoSettings({ key: 'allowDownloadOverCellular', value }));
  return (
    <TableRow
      id="allowDownloadsOverCellular"
      eventID="Allow Downloads Over Cellular"
      switchValue={isAllowed}
      onSwitchValChanged={allow}
      onPress={() => allow(!isAllowed)}
    >
      <TableRowLabel>Allow Downloads Over Cellular</TableRowLabel>
    </TableRow>
  );
}

export function getMapsText(count: number, bytes: number): string {
  const size = formatBytes(bytes);
  return count ? `${count} ${count === 1 ? 'map' : 'maps'}, ${size}` : size;
}

function MapsRow() {
  const dispatch = useAppDispatch();
  const openSheet = useOptionSheet();
  const mapPacks = useAppSelector(selectMapPacks);
  const bytes = useAppSelector(selectMapPacksTotalSize);
  const manage = () =>
    openSheet({
      title: 'Manage Offline Maps',
      options: [['Delete Maps', () => deleteAllMapPacks(mapPacks, dispatch)]],
      destructiveButtonIndex: 0,
    });
  return (
    <TableRow id="maps" eventID="Offline Maps" includeMore onPress={manage}>
      <TableRowLabel>Offline Maps</TableRowLabel>
      <StorageDetail>{getMapsText(mapPacks.length, bytes)}</StorageDetail>
    </TableRow>
  );
}

function MediaRow() {
  const openSheet = useOptionSheet();
  const { size, clear } = useMediaSize();
  const manage = () => openSheet({ title: 'Manage Media', options: [['Clear Cache', clear]] });
  return (
    <TableRow id="media" eventID="Media" includeMore onPress={manage}>
      <TableRowLabel>Media</TableRowLabel>
      <StorageDetail>{formatBytes(size)}</StorageDetail>
    </TableRow>
  );
}

/** What offline use keeps on the device, and how to free the space. */
export const DeviceStorage = () => (
  <>
    <Text.TitleSmall textAlign="left" marginLeft="mediumLarge" marginBottom="base">
      Device Storage
    </Text.TitleSmall>
    <CellularRow />
    <DatabaseRow />
    <MapsRow />
    <MediaRow />
  </>
);
