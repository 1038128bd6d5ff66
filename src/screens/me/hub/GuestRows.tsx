import { EventedTouchableOpacity, Icon, ScaledStyleSheet, Text, View } from '@/components';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { QUARVEL_CLAIM } from '@/services/links';
import { openURL } from '@/services/urls';

/** What a visitor may look for, who has no account tab. */
export function GuestRows() {
  const navigation = useSafeNavigation();
  const rows = [
    { id: 'help', label: 'Get help', onPress: () => navigation.navigate('GetHelpScreen') },
    { id: 'ownLand', label: 'Own land? List your property', onPress: () => openURL(QUARVEL_CLAIM) },
  ];
  return (
    <View.Column marginTop="medium" marginBottom="small">
      {rows.map(({ id, label, onPress }) => (
        <EventedTouchableOpacity key={id} eventID={`auth-${id}`} onPress={onPress}>
          <View.Row
            alignItems="center"
            justifyContent="space-between"
            paddingVertical="medium"
            paddingHorizontal="mediumLarge"
            style={styles.row}
          >
            <Text.Body>{label}</Text.Body>
            <Icon icon="chevronRight" size="medium" tintColor="$colors-baseBrown" />
          </View.Row>
        </EventedTouchableOpacity>
      ))}
    </View.Column>
  );
}

const styles = ScaledStyleSheet.create({
  row: { borderTopWidth: '@hairline', borderColor: '$colors-baseTint' },
});
