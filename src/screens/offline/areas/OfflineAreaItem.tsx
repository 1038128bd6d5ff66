import { format } from 'date-fns/format';
import { Icon, Spinner, Text, View, Written } from '@/components';
import { TableRow, TableRowLabel } from '@/components/tableRow';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import type { MapPack } from '@/offline/mapPacksSlice';
import { getProgressLabel } from '../getProgressLabel';

function AreaStatus({ mapPack }: { mapPack: MapPack }) {
  switch (mapPack.status) {
    case 'inProgress':
      return (
        <View.Column>
          <View.Row alignItems="center">
            <Spinner color="$colors-baseGrayDark" />
            <Text.BodySmall marginLeft="base">{getProgressLabel(mapPack)}</Text.BodySmall>
          </View.Row>
          <Text.BodySmall textAlign="left" marginTop="small" fontColor="$colors-baseGray">
            Exiting the app will pause your download
          </Text.BodySmall>
        </View.Column>
      );
    case 'complete':
      return (
        <View.Row alignItems="center">
          <Icon icon="cloudChecked" size="mediumSmall" tintColor="$colors-interactionPrimary" />
          <Text.BodySmall marginLeft="base">
            {`Created ${format(new Date(mapPack.createdAt), 'MMMM d, yyyy, h:mm a')}`}
          </Text.BodySmall>
        </View.Row>
      );
    case 'paused':
    case 'pausedDueToConnectivity':
    case 'error':
      return (
        <View.Row alignItems="center">
          <Icon icon="alert" size="mediumSmall" />
          <Text.BodySmall marginLeft="base">
            {mapPack.status === 'error' ? 'Download Failed' : 'Download paused'}
          </Text.BodySmall>
        </View.Row>
      );
    default:
      return null;
  }
}

export function OfflineAreaItem({ mapPack }: { mapPack: MapPack }) {
  const { navigate } = useSafeNavigation();
  const { id, name } = mapPack;
  return (
    <TableRow
      id={id}
      eventID="offline_area"
      includeChevron
      onPress={() => navigate('OfflineAreaDetails', { mapPackId: id })}
    >
      <TableRowLabel marginBottom="small">
        <Written text={name} />
      </TableRowLabel>
      <AreaStatus mapPack={mapPack} />
    </TableRow>
  );
}
