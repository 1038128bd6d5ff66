import {
  EventedTouchableOpacity,
  Icon,
  ScaledStyleSheet,
  Text,
  useMountEffect,
  useOfflineGuardedCallback,
} from '@/components';
import { useFilterCount } from '@/map/search/useFilterCount';
import { NAV_SHADOW } from '@/navigation/constants';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { selectIsOfflineMode } from '@/store/network/networkSelectors';
import { useAppSelector } from '@/store/react';
import { selectHideMapButtons } from '@/store/ui/uiSelectors';

const guard = { audience: { offlineUserWithoutDatabase: true } };

/** Opens the filters, and tells how many are applied. */
export function FiltersButton() {
  const navigation = useSafeNavigation();
  const count = useFilterCount();
  const isOfflineMode = useAppSelector(selectIsOfflineMode);
  const isHidden = useAppSelector(selectHideMapButtons);
  const open = useOfflineGuardedCallback(
    () => navigation.navigate('NativeStack', { screen: 'SearchFilters' }),
    guard,
  );
  useMountEffect(() => {
    // At hand before the first press, which then needs no connection; a failure shows on that press.
    import('./filters/SearchFiltersRoute').catch(() => undefined);
  });
  if (isHidden) return null;
  return (
    <EventedTouchableOpacity
      eventID="search_filters_search"
      testID="mapSearchField"
      onPress={open}
      style={[styles.pill, isOfflineMode && styles.aboveOfflineBar]}
    >
      <Icon icon="filter" size="medium" tintColor={count ? '$colors-interactionActive' : undefined} />
      <Text.CtaAction fontColor="$colors-baseBlack">Filters</Text.CtaAction>
      {count > 0 && <Text.BodySmallBold>{`(${count})`}</Text.BodySmallBold>}
    </EventedTouchableOpacity>
  );
}

const styles = ScaledStyleSheet.create({
  pill: {
    position: 'absolute',
    bottom: '48@vs',
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: '@small',
    paddingHorizontal: '@medium',
    paddingVertical: '@base',
    borderRadius: 20,
    backgroundColor: '$colors-baseWhite',
    ...NAV_SHADOW,
  },
  aboveOfflineBar: { bottom: '64@vs' },
});
