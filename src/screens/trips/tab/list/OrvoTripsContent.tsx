import { type ComponentProps, type RefObject, useMemo } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { Image, readableColumn, ScaledStyleSheet, Text, View } from '@/components';
import { PagedList } from '@/components/list';
import type { SortListHandle } from '@/components/SortList';
import { DeviceService } from '@/services/DeviceService';
import type { Trip } from '@/store/models/resources';
import { useAppSelector } from '@/store/react';
import { selectTripsSort } from '@/store/ui/uiSelectors';
import { useNavToTripSummary } from '../../hooks/useNavToTripSummary';
import { OutlinedAction } from '../OutlinedAction';
import { TripCard } from '../TripCard';
import { useOwnTrips } from '../useOwnTrips';
import { OrvoTripsContentHeader } from './OrvoTripsContentHeader';
import { sortTrips } from './sortTrips';

const OrvoTripsContentEmpty = () => (
  <View.Column alignItems="center" gap="large" paddingTop="large">
    <Image uri="trips_banner" width={172} height={165} resizeMode="contain" />
    <View style={styles.text}>
      <Text.Body textAlign="center">
        You currently do not have any road trips. Tap on the plus icon above to create one!
      </Text.Body>
      <Image uri="arrow_jump" width={60} height={60} resizeMode="contain" style={styles.arrow} />
    </View>
  </View.Column>
);

interface Props {
  onBuildTrip(): void;
  onScroll: ComponentProps<typeof PagedList>['onScroll'];
  onTitleLayout(event: LayoutChangeEvent): void;
  sortListRef: RefObject<SortListHandle | null>;
}

export function OrvoTripsContent({ onBuildTrip, onScroll, onTitleLayout, sortListRef }: Props) {
  const { trips, fetched } = useOwnTrips();
  const sortKey = useAppSelector(selectTripsSort);
  const sortedTrips = useMemo(() => sortTrips(trips, sortKey), [trips, sortKey]);
  const openTrip = useNavToTripSummary();
  const hasTrips = trips.length > 0;
  return (
    <PagedList<Trip>
      testID="trips"
      data={sortedTrips}
      fetched={fetched}
      failureText="Your trips couldn’t be loaded."
      topInset="header"
      bottomInset="bottom"
      // Cards are sized to the screen, not to a column of it.
      fullWidth
      numColumns={DeviceService.isTablet() ? 2 : 1}
      bounces={false}
      onScroll={onScroll}
      renderItem={({ item }) => (
        <View.Column flex alignItems="center" paddingBottom="medium">
          <TripCard trip={item} onPressNav={openTrip} />
        </View.Column>
      )}
      empty={<OrvoTripsContentEmpty />}
      ListHeaderComponent={
        hasTrips ? (
          <OrvoTripsContentHeader
            onTitleLayout={onTitleLayout}
            showSortOptions={() => sortListRef.current?.snapToPoint(0)}
          />
        ) : null
      }
      footer={
        hasTrips && (
          <View.Column paddingHorizontal="mediumLarge" paddingVertical="medium" style={readableColumn}>
            <OutlinedAction label="Build New Trip" eventID="trip_new" onPress={onBuildTrip} />
          </View.Column>
        )
      }
    />
  );
}

const styles = ScaledStyleSheet.create({
  text: { maxWidth: '280@s', paddingTop: '@mediumLarge' },
  arrow: { position: 'absolute', right: '-10@s', top: '-30@vs' },
});
