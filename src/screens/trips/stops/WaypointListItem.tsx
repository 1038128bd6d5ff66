import { memo } from 'react';
import { readableColumn, ScaledStyleSheet, Text, View } from '@/components';
import { useViewCampground } from '@/screens/campground/useViewCampground';
import { useAppSelector } from '@/store/react';
import { useGetDriveTimeString } from '../helpers/driveTime';
import { getCampground } from '../helpers/getCampground';
import { selectDisplayedTrip } from '../state/displayedTrip';
import type { TripStop } from '../types';
import { WaypointListItemActions } from './WaypointListItemActions';
import { WaypointListItemCampgroundInfo } from './WaypointListItemCampgroundInfo';
import { WaypointListItemDashedComponent } from './WaypointListItemDashedComponent';

interface Props {
  waypoint: TripStop;
  /** Counts from 0; fuel stops have none. */
  index?: number;
  isDestination: boolean;
  dismissList(): void;
}

function Name({ waypoint }: Pick<Props, 'waypoint'>) {
  const viewCampground = useViewCampground();
  const campground = getCampground(waypoint);
  return (
    <Text.TitleSmall textAlign="left" onPress={campground && (() => viewCampground(campground))}>
      {waypoint.name}
    </Text.TitleSmall>
  );
}

/** A stop of the trip and the way from there. */
export const WaypointListItem = memo(function WaypointListItem({
  waypoint,
  index,
  isDestination,
  dismissList,
}: Props) {
  const trip = useAppSelector(selectDisplayedTrip);
  const segment = isDestination ? undefined : trip?.segments?.find(({ from }) => from === waypoint.id);
  const driveTimeString = useGetDriveTimeString(segment?.driveTime);
  return (
    <View.Row gap="mediumSmall" paddingHorizontal="mediumLarge" style={readableColumn}>
      <WaypointListItemDashedComponent
        driveTimeString={driveTimeString}
        index={index}
        isDestination={isDestination}
        isRoundTrip={trip?.roundTrip}
        waypointType={waypoint.waypointType}
      />
      <View.Column flex={1} gap="base" style={styles.content}>
        <Name waypoint={waypoint} />
        <WaypointListItemCampgroundInfo waypoint={waypoint} />
        <WaypointListItemActions
          waypoint={waypoint}
          segment={segment}
          driveTimeString={driveTimeString}
          isDestination={isDestination}
          dismissList={dismissList}
        />
      </View.Column>
    </View.Row>
  );
});

const styles = ScaledStyleSheet.create({ content: { paddingTop: '4@vs' } });
