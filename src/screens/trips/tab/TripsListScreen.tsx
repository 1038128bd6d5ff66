import { useCallback, useRef } from 'react';
import { View } from '@/components';
import { SortList, type SortListHandle } from '@/components/SortList';
import { useAnimatedHeader } from '@/navigation/headers';
import { YourOfflineIndicator } from '@/offline/YourOfflineIndicator';
import { useAppDispatch, useAppSelector } from '@/store/react';
import { selectTripsSort } from '@/store/ui/uiSelectors';
import { type TripsSortKey, updateUI } from '@/store/ui/uiSlice';
import { TripsSortOptions } from '../constants';
import { useOpenTripWizard } from '../wizard/useOpenTripWizard';
import { OrvoTripsContent } from './list/OrvoTripsContent';

const sortOptions = Object.entries(TripsSortOptions).map(([key, value]) => ({ key, value }));

/** All trips of the user. */
export function TripsListScreen() {
  const dispatch = useAppDispatch();
  const sortKey = useAppSelector(selectTripsSort);
  const openWizard = useOpenTripWizard();
  const buildTrip = useCallback(() => void openWizard(), [openWizard]);
  const sortList = useRef<SortListHandle>(null);
  const [onScroll, , onTitleLayout] = useAnimatedHeader({
    title: 'Road Trips',
    leftBack: true,
    rightIcon: {
      icon: 'plus',
      tintColor: '$colors-baseBlack',
      backgroundColor: '$colors-baseNeutral',
      onPress: buildTrip,
    },
  });
  return (
    <View style={{ flex: 1 }}>
      <OrvoTripsContent
        onBuildTrip={buildTrip}
        onScroll={onScroll}
        onTitleLayout={onTitleLayout}
        sortListRef={sortList}
      />
      <YourOfflineIndicator />
      <SortList
        sortListRef={sortList}
        sortOptions={sortOptions}
        selectedOption={sortKey}
        topSnapScreenPercentage={0.53}
        onSelect={(key) => dispatch(updateUI({ tripsSortKey: key as TripsSortKey }))}
      />
    </View>
  );
}
