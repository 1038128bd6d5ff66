import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { Card, EventedTouchableOpacity, View } from '@/components';
import { CachedDataService } from '@/offline/media/CachedDataService';
import { DeviceService } from '@/services/DeviceService';
import type { Trip } from '@/store/models/resources';
import { useAppDispatch } from '@/store/react';
import { updateUI } from '@/store/ui/uiSlice';
import { TripHighlights } from '../helpers/TripHighlights';
import { useRoutePicture } from './useRoutePicture';

interface Props {
  trip: Trip;
  /** Fractions of the screen; tablets have their own. */
  widthPercentage?: number;
  heightPercentage?: number;
  onPressNav(tripId: string): unknown;
}

function usePictureSize(widthPercentage: number, heightPercentage: number) {
  const { width, height } = useSafeAreaFrame();
  const fractions = !DeviceService.isTablet()
    ? [widthPercentage, heightPercentage]
    : width > height
      ? [0.435, 0.26]
      : [0.42, 0.135];
  return { width: width * fractions[0], height: height * fractions[1] };
}

/** A trip with a picture of its route. */
export function TripCard({ trip, widthPercentage = 0.87, heightPercentage = 0.24, onPressNav }: Props) {
  const dispatch = useAppDispatch();
  const { width, height } = usePictureSize(widthPercentage, heightPercentage);
  const picture = useRoutePicture(width, height)(trip);
  useEffect(() => void CachedDataService.add(picture), [picture]);

  const open = () => {
    dispatch(updateUI({ displayedTripId: trip.id }));
    onPressNav(trip.id);
  };
  return (
    <EventedTouchableOpacity
      eventID="trip_card"
      eventData={{ tripId: trip.id }}
      onPress={open}
      style={styles.filled}
    >
      <Card border style={[styles.filled, { width }]}>
        {/* The placeholder would take only the room that it needs. */}
        <View style={{ height }}>
          <Card.Image
            uri={picture}
            width={width}
            height={height}
            disableDimensionScaling
            resizeMode="cover"
          />
        </View>
        <Card.Info>
          <TripHighlights trip={trip} />
        </Card.Info>
      </Card>
    </EventedTouchableOpacity>
  );
}

// Cards side by side are as high as the highest.
const styles = StyleSheet.create({ filled: { flexGrow: 1 } });
