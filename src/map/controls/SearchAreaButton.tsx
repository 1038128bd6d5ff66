/*
 * Shows a pill that searches the visible part of the map once the map rests. Visibility combines
 * the movement flag, the applied search's `canSearchRegion` and the zoom, followed by a short
 * delay; a press hands the stored bounds to the search update. Movement and map state come from
 * contexts, so the button has to sit below the same providers as its map.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import {
  EventedTouchableOpacity,
  Icon,
  ScaledStyleSheet,
  type SpacingName,
  shadows,
  spacingStandards,
  Text,
  useOfflineGuardedCallback,
  verticalScale,
} from '@/components';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { searchThisAreaEvent } from '@/services/analytics/eventNames';
import { useMapEventContext } from '../contexts/MapEventContext';
import { useAppliedSearch, useMapState } from '../contexts/SearchMapContext';
import { MIN_SEARCH_ZOOM_LEVEL } from '../search/constants';
import { useUpdateSearchWithVisibleBounds } from '../search/useSearch';

const SHOW_DELAY_MS = 300;

/** True once the user has moved the map and it has come to rest near enough. */
function useSearchAreaVisible(): boolean {
  const { canSearchRegion } = useAppliedSearch();
  const { zoomLevel = 0 } = useMapState();
  const { regionIsChanging } = useMapEventContext();
  // The comparison is strict: a zoom equal to the minimum is still too far away. A missing zoom
  // counts as 0.
  const mayShow = Boolean(!regionIsChanging && canSearchRegion && zoomLevel > MIN_SEARCH_ZOOM_LEVEL);
  const [isVisible, setIsVisible] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another zoom starts the wait anew.
  useEffect(() => {
    // Resets the flag so that the next rest waits the full delay instead of showing the pill at
    // once.
    if (!mayShow) return setIsVisible(false);
    const timer = setTimeout(() => setIsVisible(true), SHOW_DELAY_MS);
    // Drops the running wait when the zoom or `mayShow` changes: if the zoom changes 200 ms into
    // the first wait, the pill appears at 500 ms, not at 300.
    return () => clearTimeout(timer);
  }, [mayShow, zoomLevel]);
  // `mayShow` is checked again because the effect runs only after a render; without it the pill
  // would linger for a moment when a movement starts.
  return mayShow && isVisible;
}

const guard = { audience: { offlineUserWithoutDatabase: true } };

interface Props {
  marginTop?: SpacingName;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Offers a search of what the map shows after the user has moved it. */
export function SearchAreaButton({ marginTop = 'xLarge', containerStyle }: Props) {
  const isVisible = useSearchAreaVisible();
  const { visibleBounds } = useMapState();
  const searchVisibleBounds = useUpdateSearchWithVisibleBounds();
  const { name: routeName } = useRoute();
  const search = useOfflineGuardedCallback(() => {
    // Without stored bounds there is no area to search, and the applied search stays as it is.
    if (visibleBounds) searchVisibleBounds(visibleBounds);
    if (routeName === 'Search') AnalyticsService.event(searchThisAreaEvent);
  }, guard);
  // Has to stay below the hooks, which must run whether or not the pill shows.
  if (!isVisible) return null;

  const top = verticalScale(spacingStandards[marginTop]);
  return (
    <EventedTouchableOpacity
      eventID={searchThisAreaEvent}
      onPress={search}
      style={[styles.pill, { marginTop: top }, containerStyle]}
    >
      <Icon icon="searchThisArea" tintColor="$colors-interactionPrimary" size="medium" />
      <Text.BodySmallBold style={styles.label}>Search This Area</Text.BodySmallBold>
    </EventedTouchableOpacity>
  );
}

const styles = ScaledStyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: '@base',
    paddingHorizontal: '@medium',
    paddingVertical: '@base',
    borderRadius: 20,
    backgroundColor: '$colors-baseWhite',
    ...shadows.quarvelBoxShadow,
  },
  label: { color: '$colors-interactionPrimary' },
});
