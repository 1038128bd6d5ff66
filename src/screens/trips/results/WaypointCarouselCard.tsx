/*
 * Draws the card of a stop on the trip's map. A stop that holds a campground gets the shared
 * campground card, and others get a `TripMapCard` whose lines depend on the stop's subject and
 * whose buttons appear only for the owner of the trip. Drive figures are not part of the stop:
 * they come from the displayed trip's segments, matched by stop id.
 */
import { ActionButton, Icon, Text, View } from '@/components';
import { toListedPlace } from '@/map/search/listedPlace';
import { useCarouselCardRenderer } from '@/screens/campground/card/useCarouselCardRenderer';
import { useAppDispatch, useAppSelector } from '@/store/react';
import { useConvertDriveTime } from '../helpers/driveTime';
import { getCampground } from '../helpers/getCampground';
import { useDeleteWaypoint } from '../hooks/useDeleteWaypoint';
import { useAddWaypointNearTarget } from '../hooks/useSearchAroundStop';
import {
  selectDisplayedTrip,
  selectIsDisplayedTripCurrentUsers,
  selectShouldDisableWaypointRemoval,
  selectWaypointsForDisplayedTrip,
} from '../state/displayedTrip';
import { updateTripUI } from '../state/updateTripUI';
import type { TripStop } from '../types';
import { BigRigLine, TripMapCard } from './TripMapCard';

interface Props {
  result: TripStop;
}

/** How far a fuel stop is from the stop before it. */
function ArrivalLine({ result }: Props) {
  // A segment joins two stops, so the one that ends at this stop tells the way from the stop
  // before it, whose name is then looked up by `from`.
  const segment = useAppSelector(selectDisplayedTrip)?.segments?.find(({ to }) => to === result.id);
  const origin = useAppSelector(selectWaypointsForDisplayedTrip).find(({ id }) => id === segment?.from);
  const time = useConvertDriveTime(segment?.driveTime);
  // A drive time of 0 gives no time, so a station next door to the previous stop gets no line. A
  // value of 61 reads as 1 hours and 1 minutes.
  if (!time) return null;
  const miles = Math.round(segment?.distance ?? 0);
  return (
    <View.Row alignItems="center" gap="base">
      <Icon icon="locationArrow" size="mediumSmall" />
      <Text.BodyXSmall textAlign="left" numberOfLines={2} flexShrink>
        {`${time.hours} hours and ${time.minutes} minutes, ${miles} miles, from ${origin?.name ?? ''}`}
      </Text.BodyXSmall>
    </View.Row>
  );
}

/**
 * A loaded place is known by its subject, and addresses by `waypointType`. A stop of the type
 * 'place' without a loaded subject matches neither and gets no search button.
 */
const offersSearch = ({ waypointType, meta }: TripStop) =>
  meta?.subject?.type === 'places' || waypointType === 'other' || waypointType === 'residential_address';

function OwnerButtons({ result }: Props) {
  const dispatch = useAppDispatch();
  const searchNearby = useAddWaypointNearTarget();
  const deleteStop = useDeleteWaypoint();
  // True for a trip of two stops, for example. Fuel stations are exempt from it below, so they can
  // be removed even then.
  const hasFewStops = useAppSelector(selectShouldDisableWaypointRemoval);
  // The selection is cleared first, so the card is already closed while the user is asked to
  // confirm the deletion.
  const remove = () => {
    dispatch(updateTripUI({ selectedWaypointCarouselResult: null }));
    deleteStop(result.id);
  };
  return (
    <>
      {offersSearch(result) && (
        <ActionButton
          id="trip_search_nearby"
          icon="search"
          size="mediumLarge"
          label="Search Campgrounds Nearby"
          onPress={() => searchNearby(result)}
        />
      )}
      <ActionButton
        id="trip_waypoint_remove"
        icon="trashCan"
        size="mediumLarge"
        label="Remove From Trip"
        disabled={hasFewStops && result.waypointType !== 'fuel_station'}
        onPress={remove}
      />
    </>
  );
}

/** A stop of the trip. Campgrounds have the card that they have everywhere. */
export function WaypointCarouselCard({ result }: Props) {
  const renderCampground = useCarouselCardRenderer();
  const isOwner = useAppSelector(selectIsDisplayedTripCurrentUsers);
  const campground = getCampground(result);
  if (campground) return renderCampground(toListedPlace(campground));
  // Set only if the stop carries a fuel station as its subject. Without one, a fuel stop shows
  // just its name and the owner's buttons.
  const station = result.meta?.subject?.type === 'fuelStations' ? result.meta.subject : undefined;
  return (
    <TripMapCard name={result.name}>
      {station && <ArrivalLine result={result} />}
      {station?.bigRig && <BigRigLine />}
      {isOwner && <OwnerButtons result={result} />}
    </TripMapCard>
  );
}
