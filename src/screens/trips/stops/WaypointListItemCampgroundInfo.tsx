import { EventedTouchableOpacity, Image, Rating, ScaledStyleSheet, View } from '@/components';
import { AddToListsButton } from '@/screens/campground/card/AddToListsButton';
import { useViewCampground } from '@/screens/campground/useViewCampground';
import { getCampground } from '../helpers/getCampground';
import type { TripStop } from '../types';

/** Rating and photo of the campground at a stop. */
export function WaypointListItemCampgroundInfo({ waypoint }: { waypoint: TripStop }) {
  const viewCampground = useViewCampground();
  const campground = getCampground(waypoint);
  if (!campground) return null;
  const { photoUrl, rating, reviewsCount } = campground;
  return (
    <View>
      <EventedTouchableOpacity
        eventID="view_trip_campground_details"
        eventData={{ waypointId: waypoint.id, waypointName: waypoint.name }}
        accessibilityLabel={`Open ${waypoint.name}`}
        onPress={() => viewCampground(campground)}
        style={styles.content}
      >
        <Rating rating={rating} size="medium" reviewCount={reviewsCount ?? 0} />
        {photoUrl && <Image uri={photoUrl} resizeMode="cover" style={styles.photo} />}
      </EventedTouchableOpacity>
      {photoUrl && (
        <View style={styles.heart}>
          <AddToListsButton campgroundId={campground.id} />
        </View>
      )}
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  content: { gap: '@base' },
  photo: { width: '100%', height: '175@vs', borderRadius: '@borderRadiusMedium' },
  // The button keeps room for a label on its right.
  heart: { position: 'absolute', bottom: '131@vs', right: 0 },
});
