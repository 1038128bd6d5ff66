import { Button, EventedTouchableOpacity, ScaledStyleSheet, Text, View } from '@/components';
import type { Trip } from '@/store/models/resources';
import { TripHighlights } from '../helpers/TripHighlights';

interface Props {
  trip: Trip;
  isOpen: boolean;
  /** Opens the list, or closes it. */
  toggle(): void;
  /** For the trip's owner. */
  organize?(): void;
}

/** The part of the trip's sheet that shows while it is closed, and the way to another order. */
export const StopListHeader = ({ trip, isOpen, toggle, organize }: Props) => (
  <View.Column alignSelf="stretch" paddingHorizontal="mediumLarge" paddingBottom="small">
    <EventedTouchableOpacity
      id="trip_stops_toggle"
      aria-expanded={isOpen}
      onPress={toggle}
      style={styles.highlights}
    >
      <TripHighlights trip={trip} showName={false} />
    </EventedTouchableOpacity>
    {organize && (
      <Button.Outline eventID="organize_stops" onPress={organize}>
        <Text.CtaButton fontColor="$colors-interactionPrimary">Organize My Stops</Text.CtaButton>
      </Button.Outline>
    )}
  </View.Column>
);

const styles = ScaledStyleSheet.create({ highlights: { alignItems: 'center' } });
