/*
 * Lays the bottom sheet, the carousel of cards and the route toast over the trip's map. The mode
 * in the trip's UI state decides between the sheet of stops and the sheet of search results. The
 * measured header of that sheet gives the snap points, and these in turn place the cards and the
 * toast just above the closed sheet. Until the header is measured its height is 0.
 */
import { useCallback, useMemo, useState } from 'react';
import { type LayoutRectangle, useWindowDimensions } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import {
  cutOff,
  ScaledStyleSheet,
  standardsParser,
  useComponentDimensions,
  useInsets,
  View,
} from '@/components';
import type { ListedPlace } from '@/map/search/listedPlace';
import { List } from '@/screens/search/results/List';
import {
  type CampgroundSearchResults,
  useCampgroundSearchResults,
} from '@/screens/search/results/useCampgroundSearchResults';
import { useAppDispatch, useAppSelector } from '@/store/react';
import { isStopAt } from '../helpers/findCampgroundStop';
import {
  selectCanOrganizeStops,
  selectDisplayedTrip,
  selectIsDisplayedTripCurrentUsers,
} from '../state/displayedTrip';
import { selectTripUI } from '../state/tripUISelectors';
import { updateTripUI } from '../state/updateTripUI';
import { WaypointBottomSheetList } from '../stops/WaypointBottomSheetList';
import { getSearchSnapPoints, getStopSnapPoints } from './getTripSnapPoints';
import { MapResultsCarousel } from './MapResultsCarousel';
import { RecalculateRouteToast } from './RecalculateRouteToast';

interface SearchSheetProps {
  search: CampgroundSearchResults;
  results: ListedPlace[];
  resultCount: number | null;
  snapPoints: number[];
  footerHeight: number;
  onCover(isCovered: boolean): void;
}

/** Begins closed each time a stop is searched. */
function SearchSheet({ search, results, resultCount, ...sheetProps }: SearchSheetProps) {
  // The state lives here and not in the parent because this component is mounted only in search
  // mode, so each new mount starts at index 0 again.
  const [snapPointIndex, setSnapPointIndex] = useState(0);
  return (
    <List
      {...sheetProps}
      listRef={search.searchListRef}
      listAnim={search.searchListAnim}
      searchResults={results}
      searchResultsCount={resultCount}
      searchAgain={search.hasSearchFailed ? search.searchAgain : undefined}
      onHeaderLayout={search.onSearchListHeaderLayout}
      snapPointIndex={snapPointIndex}
      setSnapPointIndex={setSnapPointIndex}
    />
  );
}

/** Tells the map how much of it the closed sheet covers. */
function useStopSheetHeader(hasButton: boolean) {
  const dispatch = useAppDispatch();
  // Without the button below it the sheet stands higher than its header.
  const rise = hasButton ? 0 : standardsParser('mediumLarge', true);
  const report = useCallback(
    ({ height }: LayoutRectangle) => {
      // A height of 0 is not reported, so a header without a layout does not overwrite the last
      // useful value in the store.
      if (height) dispatch(updateTripUI({ draggableHeaderHeight: height + rise }));
    },
    [dispatch, rise],
  );
  // The caller gets the measured layout, which it needs for the snap points, and the layout
  // handler to attach to the header.
  return useComponentDimensions(report);
}

interface Props extends Pick<SearchSheetProps, 'onCover'> {
  viewportHeight: number;
}

/** The sheet with stops or search results, and the cards above it. */
export function TripMapResultsList({ viewportHeight, onCover }: Props) {
  const { height: windowHeight } = useWindowDimensions();
  const { header: barHeight } = useInsets();
  const recommendStops = useAppSelector(selectDisplayedTrip)?.recommendStops;
  const isOwner = useAppSelector(selectIsDisplayedTripCurrentUsers);
  const canOrganize = useAppSelector(selectCanOrganizeStops);
  const {
    activeMode = 'summary',
    isSearchMode = false,
    waypointToReplace,
  } = useAppSelector(selectTripUI) ?? {};
  // Called in each mode because hooks cannot be conditional, although its sheet is mounted only in
  // search mode.
  const search = useCampgroundSearchResults();
  // The sheet of stops moves this value and the search sheet moves its own; the carousel has to
  // follow the one that fits the mode.
  const stopListAnim = useSharedValue(0);
  const [stopHeader, onStopHeaderLayout] = useStopSheetHeader(canOrganize);

  // Leaves out the place of the stop being replaced, which would otherwise be offered as its own
  // replacement.
  const results = useMemo(
    () => search.searchResults.filter((place) => !isStopAt(waypointToReplace, place)),
    [search.searchResults, waypointToReplace],
  );
  // What remains of the window below the viewport: a window of 800 and a viewport of 700 give 100.
  const footerHeight = windowHeight - viewportHeight;
  const sheetHeaderHeight = isSearchMode ? search.searchListHeaderHeight : stopHeader.height;
  // The replaced stop is not counted either.
  const resultCount = search.searchResultsCount === null ? null : results.length;
  const heights = { windowHeight, footerHeight, barHeight, sheetHeaderHeight };
  // In search mode, with a window of 800, a footer of 100, a bar of 50 and a header of 60, the
  // closed height is 160. A count of 0 or null opens the sheet to only 750 / 4 + 100 = 287.5,
  // while any results open it nearly up to the bar.
  const [closed, open] = isSearchMode
    ? getSearchSnapPoints(heights, resultCount)
    : getStopSnapPoints(heights, canOrganize);
  // The functions above return a new array in each render. Keying the memo by the two numbers
  // keeps the same array until a height really changes.
  const snapPoints = useMemo(() => [closed, open], [closed, open]);
  const gap = standardsParser(isSearchMode ? 'base' : 'small', true);
  // The closed height includes the footer, which is taken out again here. With 160 closed, a
  // footer of 100 and a gap of 8, the cards stand 68 above the bottom. The value 0 before the
  // header is measured also keeps the toast hidden.
  const bottomOffset = sheetHeaderHeight > 0 ? closed - footerHeight + gap : 0;

  return (
    <View style={[styles.layer, cutOff]}>
      {recommendStops && <RecalculateRouteToast bottomOffset={bottomOffset} />}
      <MapResultsCarousel
        searchResults={results}
        snapPoints={snapPoints}
        viewportHeight={viewportHeight}
        bottomOffset={bottomOffset}
        bottomSheetAnimation={isSearchMode ? search.searchListAnim : stopListAnim}
      />
      {(activeMode === 'summary' || activeMode === 'addFuel') && (
        <WaypointBottomSheetList
          snapPoints={snapPoints}
          listAnim={stopListAnim}
          onHeaderLayout={onStopHeaderLayout}
          footerHeight={footerHeight + standardsParser('mediumLarge', true)}
          isCurrentUsersTrip={isOwner}
          onCover={onCover}
        />
      )}
      {isSearchMode && (
        <SearchSheet
          search={search}
          results={results}
          resultCount={resultCount}
          snapPoints={snapPoints}
          footerHeight={footerHeight}
          onCover={onCover}
        />
      )}
    </View>
  );
}

/**
 * The layer fills its parent, so `box-none` is needed to let touches between the cards and the
 * sheet reach what lies beneath.
 */
const styles = ScaledStyleSheet.create({
  layer: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    elevation: 100,
    pointerEvents: 'box-none',
  },
});
