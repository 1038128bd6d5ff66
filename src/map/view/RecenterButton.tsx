import { Icon, ScaledStyleSheet } from '@/components';

interface Props {
  onSearchSelected(place: { type: 'nearMe' }): void;
}

/** Asks the host for a search around the user. */
export const RecenterButton = ({ onSearchSelected }: Props) => (
  <Icon
    icon="locationArrow"
    eventID="location_arrow"
    testID="recenter_map"
    accessibilityLabel="Search near me"
    onPress={() => onSearchSelected({ type: 'nearMe' })}
    containerStyle={styles.fill}
  />
);

const styles = ScaledStyleSheet.create({
  // Browsers know no touch area around a button.
  fill: { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
});
