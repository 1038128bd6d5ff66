import { type ComponentProps, useCallback, useMemo, useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { ScaledStyleSheet, View } from '@/components';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { BottomSheetList, type SheetHandle } from '@/screens/search/resultsList/BottomSheetList';
import { addBreadcrumb } from '@/services/analytics/outlets/sentry/breadcrumbs';
import { useAppSelector } from '@/store/react';
import {
  selectCanOrganizeStops,
  selectDisplayedTrip,
  selectWaypointsForDisplayedTrip,
} from '../state/displayedTrip';
import { getStopRows, type StopRow } from './getStopRows';
import { NoStops } from './NoStops';
import { StopListHeader } from './StopListHeader';
import { WaypointListItem } from './WaypointListItem';

interface Props {
  /** Heights of the sheet, the lowest first. */
  snapPoints: number[];
  listAnim: ComponentProps<typeof BottomSheetList>['animation'];
  onHeaderLayout(event: LayoutChangeEvent): void;
  footerHeight: number;
  isCurrentUsersTrip: boolean;
  onCover(isCovered: boolean): void;
}

const getKey = ({ key }: StopRow) => key;

/** The trip's stops in a sheet over its map. */
export function WaypointBottomSheetList({
  snapPoints,
  listAnim,
  onHeaderLayout,
  footerHeight,
  isCurrentUsersTrip,
  onCover,
}: Props) {
  const navigation = useSafeNavigation();
  const trip = useAppSelector(selectDisplayedTrip);
  const stops = useAppSelector(selectWaypointsForDisplayedTrip);
  const canOrganize = useAppSelector(selectCanOrganizeStops);
  const rows = useMemo(() => getStopRows(stops, trip?.roundTrip), [stops, trip?.roundTrip]);
  const sheet = useRef<SheetHandle>(null);
  const [isOpen, setIsOpen] = useState(false);
  const dismissList = useCallback(() => sheet.current?.snapToIndex(0), []);
  const toggle = () => {
    sheet.current?.snapToIndex(isOpen ? 0 : 1);
    // The sheet doesn't tell when it turns back on its way.
    setIsOpen(!isOpen);
  };

  const organize = () => {
    addBreadcrumb({
      category: 'user_interaction',
      message: 'User tapped Organize My Stops',
      data: { tripId: trip?.id, waypointCount: rows.length },
    });
    dismissList();
    navigation.navigate('NativeStack', { screen: 'TripOrganizeStops' });
  };
  const renderRow = useCallback(
    ({ item: { stop, index, isDestination } }: { item: StopRow }) => (
      <WaypointListItem
        waypoint={stop}
        index={index}
        isDestination={isDestination}
        dismissList={dismissList}
      />
    ),
    [dismissList],
  );
  return (
    <BottomSheetList
      testID="tripStops"
      initialNumToRender={5}
      data={rows}
      renderItem={renderRow}
      keyExtractor={getKey}
      snapPoints={snapPoints}
      listRef={sheet}
      animation={listAnim}
      onAnimate={(_, to) => to === 1 && setIsOpen(true)}
      onSnappedToPoint={(index) => setIsOpen(index === 1)}
      onHeaderLayout={onHeaderLayout}
      onCover={onCover}
      renderHeader={() =>
        trip && (
          <StopListHeader
            trip={trip}
            isOpen={isOpen}
            toggle={toggle}
            organize={canOrganize ? organize : undefined}
          />
        )
      }
      ListOpenFixedHeaderComponent={View.Divider}
      ListHeaderComponent={<View style={styles.listHeader} />}
      ListEmptyComponent={<NoStops isOwner={isCurrentUsersTrip} dismissList={dismissList} />}
      ListFooterComponent={<View style={{ height: footerHeight }} />}
    />
  );
}

const styles = ScaledStyleSheet.create({ listHeader: { height: '@medium' } });
