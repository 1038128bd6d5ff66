/*
 * Sums up a trip as a wrapping row of icons with its drive time, miles and fuel cost, below its
 * name unless showName is false.
 */
import { Icon, type IconKey, Text, View } from '@/components';
import type { Trip } from '@/store/models/resources';
import { useGetShortDriveTimeString } from './driveTime';

function Fact({ icon, text }: { icon: IconKey; text: string }) {
  return (
    <View.Row alignItems="center" gap="small">
      <Icon icon={icon} size="base" tintColor="$colors-baseGray" />
      <Text.BodyXSmall>{text}</Text.BodyXSmall>
    </View.Row>
  );
}

/**
 * Rounds before the word is chosen, so that both agree: 1.4 gives '1 Mile' and 1.6 gives '2
 * Miles'.
 */
function getMilesText(distance: number) {
  const miles = Math.round(distance);
  return `${miles} ${miles === 1 ? 'Mile' : 'Miles'}`;
}

interface Props {
  trip: Pick<Trip, 'name' | 'driveTime' | 'distance' | 'estimatedFuelCost'>;
  showName?: boolean;
}

/** How long, how far and how dear a trip is. */
export function TripHighlights({ trip, showName = true }: Props) {
  const { name, distance, estimatedFuelCost } = trip;
  const driveTime = useGetShortDriveTimeString(trip.driveTime);
  // A distance or cost of 0 or null leaves its fact out. Boolean() is needed because a bare 0
  // before && would itself be rendered, and React Native takes text only inside a Text. A cost of
  // 12.5 reads '$12.50'.
  return (
    <>
      {showName && (
        <Text.TitleSmall textAlign="left" numberOfLines={1}>
          {name}
        </Text.TitleSmall>
      )}
      <View.Row flexWrap="wrap" gap="mediumSmall" marginVertical={showName ? 'none' : 'base'}>
        {driveTime && <Fact icon="clock" text={driveTime} />}
        {Boolean(distance) && <Fact icon="car" text={getMilesText(Number(distance))} />}
        {Boolean(estimatedFuelCost) && <Fact icon="fuel" text={`$${Number(estimatedFuelCost).toFixed(2)}`} />}
      </View.Row>
    </>
  );
}
