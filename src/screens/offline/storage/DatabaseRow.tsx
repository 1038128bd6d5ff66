import { Icon, Spinner, useOfflineGuardedCallback, View } from '@/components';
import { TableRow, TableRowLabel } from '@/components/tableRow';
import { getDatabaseStorageText } from '../databaseStatusTexts';
import { useDatabaseDownload } from '../useDatabaseDownload';
import { useOptionSheet } from '../useOptionSheet';
import { StorageDetail } from './StorageDetail';

const onlineOnly = { showGenericOfflineNotice: true, audience: { offlineUser: true } };

export function DatabaseRow() {
  const openSheet = useOptionSheet();
  const { status, progress, bytes, onDatabaseRefresh } = useDatabaseDownload();
  const manage = useOfflineGuardedCallback(
    () => openSheet({ title: 'Manage Campground Data', options: [['Refresh', onDatabaseRefresh]] }),
    onlineOnly,
  );
  return (
    <TableRow id="data" testID="dbStatus" includeMore onPress={() => manage()}>
      <View.Row alignItems="center">
        {status === 'failed' && (
          <View.Column marginRight="base">
            <Icon icon="alert" size="mediumSmall" tintColor="$colors-accentsGasStationRed" />
          </View.Column>
        )}
        <TableRowLabel>Campground Data</TableRowLabel>
      </View.Row>
      <View.Row alignItems="center">
        {status === 'downloading' && (
          <View.Column marginRight="base">
            <Spinner color="$colors-baseGrayDark" />
          </View.Column>
        )}
        <StorageDetail>{getDatabaseStorageText({ status, progress }, bytes)}</StorageDetail>
      </View.Row>
    </TableRow>
  );
}
