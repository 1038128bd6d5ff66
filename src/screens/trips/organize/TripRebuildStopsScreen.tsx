import { useCallback, useState } from 'react';
import { Text, useComponentDimensions, useGuardedCallback, View } from '@/components';
import { FlatListScreen } from '@/components/scroll/FlatListScreen';
import { useModalHeader } from '@/navigation/headers';
import { Toast } from '@/navigation/toast/Toast';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useAppSelector } from '@/store/react';
import { useRebuildTrip } from '../hooks/useRebuildTrip';
import { selectNonFuelWaypointsForDisplayedTrip } from '../state/displayedTrip';
import type { TripStop } from '../types';
import { getStopPlace } from './getStopPlace';
import { StopsGate } from './StopsGate';
import { TripRebuildStopItem } from './TripRebuildStopItem';
import { UpdateTripFooter } from './UpdateTripFooter';

const LEAST_LOCKED = 2;

const Explanation = () => (
  <>
    <View.Column padding="mediumLarge" gap="small">
      <Text.BodySemiBold textAlign="left">Lock the stops you want to keep.</Text.BodySemiBold>
      <Text.BodySmall textAlign="left">
        Unlocked stops may change when we update recommendations.
      </Text.BodySmall>
    </View.Column>
    <View.Divider />
  </>
);

function Locks() {
  const { tripWizardChangeset } = useRouteParams<'TripRebuildStops'>();
  const navigation = useSafeNavigation();
  const stops = useAppSelector(selectNonFuelWaypointsForDisplayedTrip);
  const [lockedIds, setLockedIds] = useState(() => stops.filter(({ locked }) => locked).map(({ id }) => id));
  const [isRefused, setIsRefused] = useState(false);
  const closeToast = useCallback(() => setIsRefused(false), []);
  const [footer, onFooterLayout] = useComponentDimensions();
  const rebuild = useRebuildTrip();

  const toggle = useCallback(
    (id: string) =>
      setLockedIds((ids) => (ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id])),
    [],
  );
  const renderRow = useCallback(
    ({ item, index }: { item: TripStop; index: number }) => (
      <TripRebuildStopItem
        id={item.id}
        name={item.name}
        place={getStopPlace(item)}
        position={index}
        isLocked={lockedIds.includes(item.id)}
        onToggle={toggle}
      />
    ),
    [lockedIds, toggle],
  );
  const update = useGuardedCallback(() => {
    if (lockedIds.length < LEAST_LOCKED) return setIsRefused(true);
    navigation.goBack();
    return rebuild(lockedIds, tripWizardChangeset);
  }, [lockedIds, navigation, rebuild, tripWizardChangeset]);

  return (
    <View.Column flex backgroundColor="$colors-baseWhite">
      <FlatListScreen
        data={stops}
        renderItem={renderRow}
        bounces={false}
        ListHeaderComponent={Explanation}
        contentContainerStyle={{ paddingBottom: footer.height }}
      />
      <UpdateTripFooter onPress={update} onLayout={onFooterLayout} />
      {isRefused && (
        <View style={{ position: 'absolute', left: 0, right: 0, bottom: footer.height }}>
          <Toast
            index={0}
            config={{
              id: 'reorder-error',
              backgroundColor: '$colors-baseNeutral',
              renderToast: () => <Text.BodySmall>Lock at least two stops to update.</Text.BodySmall>,
            }}
            removeToast={closeToast}
          />
        </View>
      )}
    </View.Column>
  );
}

/** Which stops stay when the others are recommended anew. */
export function TripRebuildStopsScreen() {
  useModalHeader({ title: 'Lock Stops', rightClose: true });
  return (
    <StopsGate>
      <Locks />
    </StopsGate>
  );
}
