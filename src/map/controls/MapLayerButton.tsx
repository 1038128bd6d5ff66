/*
 * Draws the button for the map-layers drawer from the store: absent when map buttons are hidden,
 * tinted by the count of active layers, and dotted until the drawer was opened. A press reports
 * the opening, records it in the store and then shows the sheet, so the dot is gone after the
 * first press.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { EventedTouchableOpacity, Icon, ScaledStyleSheet } from '@/components';
import { ButtonBadge } from '@/navigation/headers/ButtonBadge';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { mapLayersPanelOpen } from '@/services/analytics/eventNames';
import { selectMapLayersContentViewed } from '@/store/orvo/orvoSelectors';
import { updateMapLayersContentViewed } from '@/store/orvo/orvoSlice';
import { useAppDispatch, useAppSelector } from '@/store/react';
import { selectHideMapButtons } from '@/store/ui/uiSelectors';
import { selectActiveLayersCount } from './mapConfigSelectors';
import { useMapLayer } from './useMapLayer';

interface Props {
  /** Marks the button with a dot until its drawer was opened once. */
  showBadge?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Opens the map-layers drawer; coloured while any layer is on. */
export function MapLayerButton({ showBadge, style }: Props) {
  const dispatch = useAppDispatch();
  const isHidden = useAppSelector(selectHideMapButtons);
  const wasOpened = useAppSelector(selectMapLayersContentViewed);
  // Offline outlines count only when there are downloaded maps, so their default of on does not
  // colour the button by itself.
  const hasLayers = useAppSelector(selectActiveLayersCount) > 0;
  const { show } = useMapLayer();
  // Comes after the hooks because React needs them to run in the same order on each render.
  if (isHidden) return null;

  const open = () => {
    // `wasOpened` is the value of this render, so the event tells the state before the press
    // although the next line changes it.
    AnalyticsService.event(mapLayersPanelOpen, { iconDotDisplayed: !wasOpened });
    dispatch(updateMapLayersContentViewed(true));
    show();
  };
  return (
    <EventedTouchableOpacity
      eventID="map_layer_button"
      testID="map_layers_panel_open"
      accessibilityLabel="Map layers"
      onPress={open}
      style={[styles.fill, style]}
    >
      <Icon icon="layers" tintColor={hasLayers ? '$colors-interactionActive' : undefined} />
      {showBadge && !wasOpened && <ButtonBadge isRight />}
    </EventedTouchableOpacity>
  );
}

const styles = ScaledStyleSheet.create({
  fill: { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
});
