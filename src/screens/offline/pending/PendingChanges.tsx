import { ScaledStyleSheet, Text, View } from '@/components';
import { TableRow, TableRowLabel } from '@/components/tableRow';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { selectModelsPendingSave } from '@/store/models/modelsSelectors';
import { useAppSelector } from '@/store/react';
import { useHasWaitingChanges } from './useHasWaitingChanges';

/** Tells that something waits to be sent, and leads to the list of it. */
export function PendingChanges() {
  const { navigate } = useSafeNavigation();
  const { length: count } = useAppSelector(selectModelsPendingSave);
  if (!useHasWaitingChanges()) return null;
  return (
    <View.Column marginBottom="xLarge">
      <Text.TitleSmall textAlign="left" marginLeft="mediumLarge" marginBottom="base">
        Pending Changes
      </Text.TitleSmall>
      <TableRow id="pendingChanges" includeChevron onPress={() => navigate('PendingChanges')}>
        <View.Row alignItems="center">
          <View style={styles.badge}>
            <Text.BodyXSmall textAlign="center" fontColor="$colors-baseWhite" style={styles.count}>
              {count}
            </Text.BodyXSmall>
          </View>
          <TableRowLabel marginLeft="base">Sync In Progress</TableRowLabel>
        </View.Row>
      </TableRow>
    </View.Column>
  );
}

const styles = ScaledStyleSheet.create({
  badge: {
    minWidth: '18@ms',
    height: '18@ms',
    borderRadius: '9@ms',
    backgroundColor: '$colors-accentsGasStationRed',
  },
  count: { lineHeight: '18@ms' },
});
