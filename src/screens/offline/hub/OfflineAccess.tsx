import { Button, Icon, Image, Spinner, Text, useOfflineGuardedCallback, View } from '@/components';
import type { DatabaseDownloadStatus } from '@/offline/databaseSlice';
import { UserSectionHeader } from '@/screens/profile/UserSectionHeader';
import { formatBytes } from '@/utils/format';
import { useDatabaseDownload } from '../useDatabaseDownload';

const onlineOnly = { showGenericOfflineNotice: true, audience: { offlineUser: true } };

function StatusPicture({ status }: Pick<DatabaseDownloadStatus, 'status'>) {
  if (status === 'ok') {
    return <Image uri="icon_cloud_checked_fill" width={36} height={36} resizeMode="contain" />;
  }
  if (status === 'downloading') {
    return <Spinner size="large" color="$colors-baseGrayLight" />;
  }
  return <Icon icon="alertBell" size="largeSmall" tintColor="$colors-accentsGasStationRed" />;
}

/** The campground database in the benefits hub. */
export function OfflineAccess() {
  const { databaseStr, bytes, status, onDatabaseRefresh } = useDatabaseDownload();
  const refresh = useOfflineGuardedCallback(onDatabaseRefresh, onlineOnly);
  return (
    <View.Column paddingHorizontal="mediumLarge">
      <UserSectionHeader heading="My Offline Maps" />
      <View.Row alignItems="center">
        <StatusPicture status={status} />
        <View.Column flex alignItems="flex-start" marginLeft="medium">
          <Text.Body textAlign="left">{databaseStr}</Text.Body>
          {status === 'ok' && (
            <Text.BodySmall fontColor="$colors-baseGray">{formatBytes(bytes)}</Text.BodySmall>
          )}
          <Button.Unstyled eventID="offline_db_refresh" onPress={() => refresh()}>
            <Text.CtaAction fontColor="$colors-interactionPrimary">Refresh Data</Text.CtaAction>
          </Button.Unstyled>
        </View.Column>
      </View.Row>
    </View.Column>
  );
}
