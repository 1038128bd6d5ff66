import { Icon } from '@/components';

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
  />
);
