import { Button, Icon, type IconKey, ScaledStyleSheet, Text, View } from '@/components';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { AddEditItemNote } from '@/screens/lists/note/AddEditItemNote';
import type { TripSegment } from '@/store/models/resources';
import { selectCurrentUser } from '@/store/models/selectors';
import { useAppSelector } from '@/store/react';
import { useDeleteWaypoint } from '../hooks/useDeleteWaypoint';
import { useMarkWaypointToReplace } from '../hooks/useSearchAroundStop';
import {
  selectIsDisplayedTripCurrentUsers,
  selectShouldDisableWaypointRemoval,
} from '../state/displayedTrip';
import type { TripStop } from '../types';
import { WaypointListItemLeg } from './WaypointListItemLeg';

interface Props {
  waypoint: TripStop;
  /** The way to the next stop. */
  segment?: TripSegment;
  driveTimeString?: string | null;
  isDestination: boolean;
  /** Frees the map. */
  dismissList(): void;
}

interface StopButtonProps {
  id: string;
  eventID: string;
  icon: IconKey;
  label: string;
  disabled?: boolean;
  onPress(): unknown;
}

const StopButton = ({ icon, label, ...button }: StopButtonProps) => (
  <Button.Outline {...button} testID={button.eventID} style={styles.button}>
    <View.Row alignItems="center" gap="base">
      <Icon
        icon={icon}
        size="medium"
        tintColor="$colors-interactionPrimary"
        containerStyle={icon === 'sort' && styles.turned}
      />
      <Text.BodySmallSemiBold fontColor="$colors-interactionPrimary">{label}</Text.BodySmallSemiBold>
    </View.Row>
  </Button.Outline>
);

function OwnerButtons({ waypoint, dismissList }: Pick<Props, 'waypoint' | 'dismissList'>) {
  const { id, waypointType } = waypoint;
  const markToReplace = useMarkWaypointToReplace();
  const deleteStop = useDeleteWaypoint();
  const hasFewStops = useAppSelector(selectShouldDisableWaypointRemoval);
  const replace = () => {
    dismissList();
    markToReplace(waypoint);
  };
  return (
    <View.Row gap="base">
      <StopButton id={id} eventID={`replace_waypoint_${id}`} icon="sort" label="Replace" onPress={replace} />
      <StopButton
        id={id}
        eventID={`delete_waypoint_${id}`}
        icon="trashCan"
        label="Delete"
        disabled={hasFewStops && waypointType !== 'fuel_station'}
        onPress={() => deleteStop(id, dismissList)}
      />
    </View.Row>
  );
}

/** What can be done with a stop, and with the way to the next one. */
export function WaypointListItemActions({
  waypoint,
  segment,
  driveTimeString,
  isDestination,
  dismissList,
}: Props) {
  const navigation = useSafeNavigation();
  const isOwner = useAppSelector(selectIsDisplayedTripCurrentUsers);
  const avatarUrl = useAppSelector(selectCurrentUser)?.avatarUrl;
  const editNote = () =>
    navigation.navigate('NativeStack', { screen: 'EditWaypointNote', params: { waypoint } });
  return (
    <View.Column gap="base">
      {isOwner && <OwnerButtons waypoint={waypoint} dismissList={dismissList} />}
      <AddEditItemNote
        avatarUrl={avatarUrl}
        note={waypoint.note}
        subjectType="waypoints"
        subjectId={waypoint.id}
        allowEdit={isOwner}
        onEditNote={editNote}
      />
      {segment && !isDestination && (
        <WaypointListItemLeg
          stopId={waypoint.id}
          distance={segment.distance}
          driveTimeString={driveTimeString}
          isOwner={isOwner}
          dismissList={dismissList}
        />
      )}
    </View.Column>
  );
}

const styles = ScaledStyleSheet.create({
  button: { flex: 1, paddingHorizontal: '@base' },
  turned: { transform: [{ rotate: '90deg' }] },
});
