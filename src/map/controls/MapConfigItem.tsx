/*
 * Renders a thumbnail that reads and writes the map configuration in the store. A press dispatches
 * a partial update, and the selected look comes back from the store rather than from local state.
 */
import { EventedTouchableOpacity, Image, ScaledStyleSheet, Text, View } from '@/components';
import { mapLayerEventPrefix } from '@/services/analytics/eventNames';
import { useAppDispatch, useAppSelector } from '@/store/react';
import { selectMapConfig } from './mapConfigSelectors';
import { type MapConfigState, updateMapConfig } from './mapConfigSlice';

interface Props {
  /** The layer that the item switches; else it chooses `mapStyle`. */
  mapLayer?: string;
  /**
   * Used only when `mapLayer` is missing or empty, so one of the two must be given.
   */
  mapStyle?: string;
  name: string;
  uri: string;
}

/** One thumbnail of the map-layers drawer. */
export function MapConfigItem({ mapLayer, mapStyle, name, uri }: Props) {
  const dispatch = useAppDispatch();
  const config = useAppSelector(selectMapConfig);
  // Styles exclude each other because they share the one `style` key, while each layer has its
  // own.
  const isSelected = mapLayer ? config[mapLayer as keyof MapConfigState] === true : config.style === mapStyle;
  // A second press switches a layer off, as `att` being true gives `{ att: false }`, while a style
  // pressed again stays chosen.
  const select = () =>
    dispatch(updateMapConfig(mapLayer ? { [mapLayer]: !isSelected } : { style: mapStyle as 'search' }));

  return (
    <EventedTouchableOpacity
      eventID={`${mapLayerEventPrefix}${mapLayer ?? mapStyle}`}
      eventData={{ name }}
      testID="map-layer_select"
      accessibilityLabel={name}
      accessibilityState={{ selected: isSelected }}
      onPress={select}
      style={styles.item}
    >
      <View style={[styles.frame, isSelected && styles.selected]}>
        <Image uri={uri} width={54} height={54} disableDimensionScaling style={styles.picture} />
      </View>
      <Text.BodyTinyBold>{name}</Text.BodyTinyBold>
    </EventedTouchableOpacity>
  );
}

/**
 * The frame has its border even when not selected, in white, so selecting changes a colour and
 * does not move the picture.
 */
const styles = ScaledStyleSheet.create({
  item: { alignItems: 'center', gap: 4 },
  frame: { padding: 4, borderWidth: 3, borderRadius: 12, borderColor: '$colors-baseWhite' },
  selected: { borderColor: '$colors-interactionActive' },
  picture: { borderRadius: 8 },
});
