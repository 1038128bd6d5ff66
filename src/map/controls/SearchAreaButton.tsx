import { useRoute } from '@react-navigation/native';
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
import { useMapState } from '../contexts/SearchMapContext';
import { useUpdateSearchWithVisibleBounds } from '../search/useSearch';
import { useSearchAreaVisible } from './useSearchAreaVisible';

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
    if (visibleBounds) searchVisibleBounds(visibleBounds);
    if (routeName === 'Search') AnalyticsService.event(searchThisAreaEvent);
  }, guard);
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
