import { Card, EventedTouchableOpacity, Text } from '@/components';
import type { Trip } from '@/store/models/resources';

interface Props {
  trip: Trip;
  /** Fractions of the screen. */
  widthPercentage?: number;
  heightPercentage?: number;
  onPressNav(tripId: string): unknown;
}

/** One trip. */
export const TripCard = ({ trip, onPressNav }: Props) => (
  <EventedTouchableOpacity eventID="trip_card" onPress={() => onPressNav(trip.id)}>
    <Card border padding="medium">
      <Text.Body>{trip.name}</Text.Body>
    </Card>
  </EventedTouchableOpacity>
);
