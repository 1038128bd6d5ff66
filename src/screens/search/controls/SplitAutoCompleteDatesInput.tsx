import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';
import type { RefObject } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import {
  EventedTouchableOpacity,
  Icon,
  ScaledStyleSheet,
  Text,
  useIsHorizontalTablet,
  useOfflineGuardedCallback,
  View,
} from '@/components';
import { AutocompleteSelect } from '@/components/form/fields/AutocompleteSelect';
import { type PickedPlace, useSearchNavOnSelect } from '@/map/autocomplete';
import { useAppliedSearch } from '@/map/contexts/SearchMapContext';
import type { SearchFilters } from '@/map/search/combineAppliedFilters';
import { NAV_CONTENT_DIMENSION, NAV_SHADOW } from '@/navigation/constants';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { RemoteConfigService } from '@/services/remoteConfig';
import type { SheetHandle } from '../resultsList/BottomSheetList';

const guard = { audience: { offlineUserWithoutDatabase: true } };

/** Calendar dates: the same day in every time zone. */
const formatDay = (date: unknown) => format(parseISO(String(date)), 'MM/dd');

export const getDatesLabel = ({ startDate, endDate }: SearchFilters = {}) =>
  startDate && endDate ? `${formatDay(startDate)} - ${formatDay(endDate)}` : 'Add dates';

function DatesButton() {
  const navigation = useSafeNavigation();
  const { searchFilters } = useAppliedSearch();
  const openDates = useOfflineGuardedCallback(() => navigation.navigate('SelectDateRange'), guard);
  return (
    <EventedTouchableOpacity
      eventID="date_picker"
      testID="date_picker"
      onPress={openDates}
      style={styles.dates}
    >
      <Icon icon="calendar" size="medium" />
      <Text.BodySmall numberOfLines={1} flexShrink fontColor="$colors-baseGray">
        {getDatesLabel(searchFilters)}
      </Text.BodySmall>
    </EventedTouchableOpacity>
  );
}

interface Props {
  id: string;
  style?: StyleProp<ViewStyle>;
  /** The results sheet, which a new place collapses. */
  searchListRef: RefObject<SheetHandle | null>;
}

/** Asks where and when. */
export function SplitAutoCompleteDatesInput({ id, style, searchListRef }: Props) {
  const { query } = useAppliedSearch();
  const searchPlace = useSearchNavOnSelect();
  const isHorizontalTablet = useIsHorizontalTablet();
  const { showDates = true } =
    RemoteConfigService.getRemoteValue<{ showDates: boolean }>('welcomePageShowDates') ?? {};
  const pick = (place: PickedPlace) => {
    searchListRef.current?.snapToIndex(0);
    searchPlace(place);
  };
  return (
    <View style={[style, styles.bar, isHorizontalTablet && styles.floating]}>
      <AutocompleteSelect
        id={id}
        icon="search"
        headerTitle="Search"
        placeholder="Where to?"
        displayValues={['query']}
        value={query ? { query } : undefined}
        onSelect={pick}
        showNearMe
        offlineGuarded
        outlined={false}
        containerStyle={styles.place}
      />
      {showDates && (
        <>
          <View style={styles.divider} />
          <DatesButton />
        </>
      )}
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: NAV_CONTENT_DIMENSION,
    overflow: 'hidden',
    borderRadius: '@borderRadiusMedium',
    borderWidth: '@borderWidth',
    borderColor: '$colors-baseGrayLight',
    backgroundColor: '$colors-baseWhite',
  },
  floating: { alignSelf: 'center', width: '60%', ...NAV_SHADOW },
  place: { flex: 1 },
  divider: { width: '@borderWidth', height: '100%', backgroundColor: '$colors-baseGrayLight' },
  dates: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: '@base',
    height: '100%',
    paddingHorizontal: '@mediumSmall',
  },
});
