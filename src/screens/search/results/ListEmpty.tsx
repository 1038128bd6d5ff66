import { type RefObject, useContext } from 'react';
import { Button, LoadFailure, Text, useGuardedCallback, View } from '@/components';
import { MapContext } from '@/map/contexts/MapContext';
import { useAppliedSearch, useMapState } from '@/map/contexts/SearchMapContext';
import { ANY_DRIVE_TIME } from '@/map/driveTime/driveTimeValue';
import { selectFilterPanelConfig } from '@/map/filterPanels/panelSelectors';
import { MIN_SEARCH_ZOOM_LEVEL } from '@/map/search/constants';
import { useFilterCount } from '@/map/search/useFilterCount';
import { useUpdateAppliedSearch, useUpdateSearchWithVisibleBounds } from '@/map/search/useSearch';
import { useAppSelector } from '@/store/react';
import type { SheetHandle } from '../resultsList/BottomSheetList';
import { selectIsSearching } from '../useFirstSearch';
import { getFilterClearance } from './clearFilters';

const ZOOM_STEP = 2;
const ZOOM_MS = 500;
/** By then the map has come to rest. */
const SEARCH_DELAY_MS = 700;

interface Props {
  listRef: RefObject<SheetHandle | null>;
  /** Given when the search has failed. */
  searchAgain?(): void;
}

/** Searches what the map shows, after a step back when asked. */
function useSearchVisibleArea(listRef: Props['listRef']) {
  const { map, camera } = useContext(MapContext);
  const { zoomLevel = 0 } = useMapState();
  const searchVisibleBounds = useUpdateSearchWithVisibleBounds();
  return useGuardedCallback(
    (zoomsOut: boolean) => {
      listRef.current?.snapToIndex(0);
      if (zoomsOut && zoomLevel > MIN_SEARCH_ZOOM_LEVEL)
        camera?.current?.zoomTo(zoomLevel - ZOOM_STEP, ZOOM_MS);
      setTimeout(async () => {
        const bounds = await map?.current?.getVisibleBounds().catch(() => undefined);
        if (bounds) searchVisibleBounds(bounds);
      }, SEARCH_DELAY_MS);
    },
    [listRef, map, camera, zoomLevel, searchVisibleBounds],
  );
}

/** Stands in the place of the results, with ways to find some. */
export function ListEmpty({ listRef, searchAgain }: Props) {
  const isLoading = useAppSelector(selectIsSearching);
  const panel = useAppSelector(selectFilterPanelConfig);
  const { searchFilters } = useAppliedSearch();
  const { zoomLevel = 0 } = useMapState();
  const hasFilters = useFilterCount() > 0;
  const updateSearch = useUpdateAppliedSearch();
  const searchVisibleArea = useSearchVisibleArea(listRef);

  const isAreaSearch = zoomLevel > MIN_SEARCH_ZOOM_LEVEL && Boolean(searchFilters?.bbox);
  const canZoomOut = searchFilters?.drive_time === ANY_DRIVE_TIME || isAreaSearch;
  const clear = () => {
    updateSearch({ searchFilters: getFilterClearance(panel, searchFilters) });
    searchVisibleArea(false);
  };
  // The header shows the ring.
  if (isLoading) return null;
  if (searchAgain) {
    return (
      <View.Column paddingHorizontal="mediumLarge">
        <LoadFailure text="The places couldn’t be loaded." onRetry={searchAgain} isSmall />
      </View.Column>
    );
  }
  const ClearButton = canZoomOut ? Button.Outline : Button.Primary;
  return (
    <View.Column alignItems="center" paddingHorizontal="mediumLarge" gap="medium">
      <Text.Body textAlign="center">No Results Found</Text.Body>
      <View.Row justifyContent="center" gap="medium">
        {hasFilters && (
          <ClearButton id="action" onPress={clear}>
            <Text.CtaButton fontColor={canZoomOut ? '$colors-interactionPrimary' : '$colors-baseWhite'}>
              Clear Filters
            </Text.CtaButton>
          </ClearButton>
        )}
        {canZoomOut && (
          <Button.Primary id="action" onPress={() => searchVisibleArea(true)}>
            <Text.CtaButton fontColor="$colors-baseWhite">Zoom Out</Text.CtaButton>
          </Button.Primary>
        )}
      </View.Row>
    </View.Column>
  );
}
