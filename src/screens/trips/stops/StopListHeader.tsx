import {
  Button,
  EventedTouchableOpacity,
  outOfReach,
  readableColumn,
  ScaledStyleSheet,
  Text,
  View,
} from '@/components';
import type { Trip } from '@/store/models/resources';
import { TripHighlights } from '../helpers/TripHighlights';

interface Props {
  trip: Trip;
  isOpen: boolean;
  /** Opens the list, or closes it. */
  toggle(): void;
  /** Where the user may do so. */
  organize?(): void;
}

/** Without a route there are none. */
const hasHighlights = ({ driveTime, distance, estimatedFuelCost }: Trip) =>
  Boolean(driveTime || distance || estimatedFuelCost);

/** The part of the trip's sheet that shows while it is closed, and the way to another order. */
export const StopListHeader = ({ trip, isOpen, toggle, organize }: Props) => (
  <View.Column paddingHorizontal="mediumLarge" paddingBottom="small" style={readableColumn}>
    <EventedTouchableOpacity
      id="trip_stops_toggle"
      aria-expanded={isOpen}
      onPress={toggle}
      style={styles.highlights}
    >
      {hasHighlights(trip) ? (
        <TripHighlights trip={trip} showName={false} />
      ) : (
        <Text.BodyXSmall marginVertical="base">Stops</Text.BodyXSmall>
      )}
    </EventedTouchableOpacity>
    {organize && (
      <View {...(!isOpen && outOfReach)}>
        <Button.Outline eventID="organize_stops" onPress={organize} style={styles.organize}>
          <Text.CtaButton fontColor="$colors-interactionPrimary">Organize My Stops</Text.CtaButton>
        </Button.Outline>
      </View>
    )}
  </View.Column>
);

const styles = ScaledStyleSheet.create({
  highlights: { alignItems: 'center' },
  // Low enough to be hidden whole while the sheet is closed.
  organize: { height: '36@vs', justifyContent: 'center', paddingVertical: 0 },
});
