import isEqual from 'lodash/isEqual';
import map from 'lodash/map';
import { useCallback, useState } from 'react';
import Animated, { useAnimatedRef } from 'react-native-reanimated';
import Sortable, { type SortableGridRenderItemInfo } from 'react-native-sortables';
import { readableColumn, useComponentDimensions, useGuardedCallback, View } from '@/components';
import { useModalHeader } from '@/navigation/headers';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { addBreadcrumb } from '@/services/analytics/outlets/sentry/breadcrumbs';
import { useAppSelector } from '@/store/react';
import { useOrganizeWaypoints } from '../hooks/useOrganizeWaypoints';
import { selectNonFuelWaypointsForDisplayedTrip } from '../state/displayedTrip';
import type { TripStop } from '../types';
import { moveStop } from './moveStop';
import { StopsGate } from './StopsGate';
import { TripOrganizeStopItem } from './TripOrganizeStopItem';
import { UpdateTripFooter } from './UpdateTripFooter';

const PICK_UP_MS = 50;

function Sequence() {
  const navigation = useSafeNavigation();
  const stops = useAppSelector(selectNonFuelWaypointsForDisplayedTrip);
  // Whatever arrives meanwhile must not move a row under the user's finger.
  const [formerRows] = useState(stops);
  const [rows, setRows] = useState(formerRows);
  const [footer, onFooterLayout] = useComponentDimensions();
  const scrollRef = useAnimatedRef<Animated.ScrollView>();
  const organize = useOrganizeWaypoints();

  const move = useCallback((id: string, step: -1 | 1) => setRows((old) => moveStop(old, id, step)), []);
  const renderRow = useCallback(
    ({ item, index }: SortableGridRenderItemInfo<TripStop>) => (
      <TripOrganizeStopItem id={item.id} name={item.name} position={index} onMove={move} />
    ),
    [move],
  );
  const update = useGuardedCallback(() => {
    const orderChanged = !isEqual(map(rows, 'id'), map(formerRows, 'id'));
    addBreadcrumb({
      category: 'user_interaction',
      message: 'User tapped Update My Trip',
      data: { waypointCount: rows.length, orderChanged },
    });
    navigation.goBack();
    if (orderChanged) return organize(rows);
  }, [rows, formerRows, navigation, organize]);

  return (
    <View.Column flex backgroundColor="$colors-baseWhite">
      <Animated.ScrollView
        ref={scrollRef}
        testID="trip-organize-stops-list"
        contentContainerStyle={[readableColumn, { paddingBottom: footer.height }]}
      >
        <Sortable.Grid
          // It keeps the first offset for scrolling, so it begins anew once the footer is measured.
          key={footer.height}
          columns={1}
          data={rows}
          keyExtractor={getId}
          renderItem={renderRow}
          customHandle
          dragActivationDelay={PICK_UP_MS}
          overDrag="vertical"
          activeItemScale={1}
          inactiveItemOpacity={1}
          scrollableRef={scrollRef}
          autoScrollActivationOffset={[80, footer.height + 80]}
          onDragEnd={({ data }) => setRows(data)}
        />
      </Animated.ScrollView>
      <UpdateTripFooter onPress={update} onLayout={onFooterLayout} />
    </View.Column>
  );
}

/** Stops in an order that can be dragged. */
export function TripOrganizeStopsScreen() {
  useModalHeader({ title: 'Organize Stops', rightClose: true });
  return (
    <StopsGate>
      <Sequence />
    </StopsGate>
  );
}

const getId = ({ id }: TripStop) => id;
