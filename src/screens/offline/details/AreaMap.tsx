import { useMemo, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import {
  EventedTouchableOpacity,
  Icon,
  ScaledStyleSheet,
  standardsParser,
  Text,
  useComponentDimensions,
  View,
} from '@/components';
import { addPaddingToGeoBounds } from '@/map/geo/bounds';
import type { PinCollection } from '@/map/search/getCampgroundGeoJSON';
import { CampgroundShapeSource, Map, OfflineOverlay } from '@/map/view';
import type { MapPack } from '@/offline/mapPacksSlice';
import { useDefaultSettings } from '@/screens/campground/location/useDefaultSettings';
import { KeyValue } from '@/services/KeyValue';

const FIRST_PIN_ZOOM = 5;
/** Clear of the hint. */
const attributionPosition = { top: standardsParser('base', true), left: standardsParser('base') };

/** The hint stays closed for an area once it was. */
function useHint(mapPackId?: string) {
  const key = `${mapPackId}_closed`;
  const [isOpen, setIsOpen] = useState(() => !KeyValue.getItem(key));
  const close = () => {
    KeyValue.setItem(key, true);
    setIsOpen(false);
  };
  return { isOpen, close };
}

interface Props {
  mapPack: Partial<MapPack>;
  geoJson: PinCollection;
  onPress(): void;
}

/** What an area covers. */
export function AreaMap({ mapPack: { id, bounds }, geoJson, onPress }: Props) {
  const { height } = useWindowDimensions();
  const hint = useHint(id);
  const [{ height: hintHeight }, onHintLayout] = useComponentDimensions();
  const regions = useMemo(() => [bounds], [bounds]);
  const { onMapLoaded } = useDefaultSettings(() => {
    if (!bounds) return undefined;
    const [ne, sw] = addPaddingToGeoBounds(bounds);
    return { bounds: { ne, sw, paddingBottom: hintHeight } };
  });
  return (
    <View style={{ height: height / 2 }}>
      <Map
        id="offline-area-details"
        scrollEnabled={false}
        zoomEnabled={false}
        rotateEnabled={false}
        attributionPosition={attributionPosition}
        onDidFinishLoadingMap={onMapLoaded}
        onPress={hint.isOpen ? hint.close : onPress}
      >
        <CampgroundShapeSource geoJson={geoJson} cluster showCampgroundIcons minZoomLevel={FIRST_PIN_ZOOM} />
        <OfflineOverlay regionCoords={regions} />
      </Map>
      {hint.isOpen && (
        <EventedTouchableOpacity
          id="hide_downloaded_map_tooltip"
          style={styles.hint}
          onLayout={onHintLayout}
          onPress={hint.close}
        >
          <Text.BodySmall textAlign="left" style={styles.text}>
            When you're offline, roads, topography, and other details will be visible on the main map.
          </Text.BodySmall>
          <Icon icon="close" size="mediumSmall" eventID="hide_tool_tip" onPress={hint.close} />
        </EventedTouchableOpacity>
      )}
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  hint: {
    position: 'absolute',
    bottom: '@mediumSmall',
    left: '@mediumSmall',
    right: '@mediumSmall',
    flexDirection: 'row',
    alignItems: 'center',
    padding: '@mediumSmall',
    borderRadius: '@borderRadiusMedium',
    backgroundColor: '$colors-baseWhite',
  },
  text: { flex: 1, marginRight: '@base' },
});
