import { useBottomSheet, useOfflineGuardedCallback } from '@/components';
import { useAppliedSearch } from '@/map/contexts/SearchMapContext';
import { SEARCH_FILTER_OPTION_KEYS } from '@/map/search/constants';
import { FreeCampingDrawerContent } from '../drawers/FreeCampingDrawerContent';
import { OrvoFilterButton } from './OrvoFilterButton';

const { ADVANCED_DISPERSED, FREE_CAMPING_LOCATIONS } = SEARCH_FILTER_OPTION_KEYS;
const guard = { audience: { offlineUserWithoutDatabase: true } };

export function FreeCampingButton() {
  const { searchFilters } = useAppliedSearch();
  const { show, dismiss } = useBottomSheet();
  const openDrawer = useOfflineGuardedCallback(
    () =>
      show({
        content: (contentHeight, onContentLayout) => (
          <FreeCampingDrawerContent
            contentHeight={contentHeight}
            onContentLayout={onContentLayout}
            dismiss={dismiss}
          />
        ),
        contentContainsScrollView: true,
        handle: true,
        backdrop: true,
      }),
    guard,
  );
  // The first filters of a map are stored with their nulls, which choose nothing.
  const hasFiltersSelected = [ADVANCED_DISPERSED, FREE_CAMPING_LOCATIONS].some(
    (key) => (searchFilters?.[key] ?? null) !== null,
  );
  return (
    <OrvoFilterButton
      variant="freeCamping"
      hasFiltersSelected={hasFiltersSelected}
      onPressOrvo={openDrawer}
    />
  );
}
