import { EventedTouchableOpacity, Image, ScaledStyleSheet, Text, View } from '@/components';
import { selectMapConfig } from '@/map/controls/mapConfigSelectors';
import { updateMapConfig } from '@/map/controls/mapConfigSlice';
import { mapLayerEventPrefix } from '@/services/analytics/eventNames';
import { useAppDispatch, useAppSelector } from '@/store/react';
import { OrvoFeatureHeader } from './OrvoFeatureHeader';

const layers = [
  { id: 'BLM', image: 'map_blm' },
  { id: 'USFS', image: 'map_usfs' },
] as const;

function LayerTile({ id, image }: (typeof layers)[number]) {
  const dispatch = useAppDispatch();
  const isOn = Boolean(useAppSelector(selectMapConfig)[id]);
  return (
    <EventedTouchableOpacity
      id={id}
      eventID={`${mapLayerEventPrefix}${id}`}
      eventData={{ name: id }}
      testID={`${mapLayerEventPrefix}${id}`}
      accessibilityState={{ selected: isOn }}
      onPress={() => dispatch(updateMapConfig({ [id]: !isOn }))}
      style={styles.tile}
    >
      <View style={[styles.frame, isOn && styles.on]}>
        <Image uri={image} width={100} height={75} scaleVertically resizeMode="cover" style={styles.image} />
      </View>
      <Text.Body>{id}</Text.Body>
    </EventedTouchableOpacity>
  );
}

/** Switches the public-land layers of all maps, at once. */
export function FreeCampingMapLayerSelect() {
  return (
    <>
      <OrvoFeatureHeader title="FREE CAMPING AREAS" />
      <Text.BodyXSmall textAlign="left">Map boundaries of free camping on public land</Text.BodyXSmall>
      <View.Row gap="base" marginTop="base">
        {layers.map((layer) => (
          <LayerTile key={layer.id} {...layer} />
        ))}
      </View.Row>
    </>
  );
}

const styles = ScaledStyleSheet.create({
  tile: { alignItems: 'center' },
  frame: { borderRadius: 12, borderWidth: 2, borderColor: 'transparent' },
  on: { borderColor: '$colors-interactionActive' },
  image: { margin: 4, borderRadius: 8, backgroundColor: '$colors-darkWhiteOverlay' },
});
