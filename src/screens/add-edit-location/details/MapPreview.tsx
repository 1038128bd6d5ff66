import type { FeatureCollection, Point } from 'geojson';
import { useContext, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Button, ScaledStyleSheet, Text, View } from '@/components';
import { MapContext, MapContextProvider } from '@/map/contexts/MapContext';
import { CampgroundShapeSource, Map } from '@/map/view';
import type { CameraStop } from '@/platform/map';

interface Props {
  /** Absent for a place without a position. */
  defaultSettings?: CameraStop;
  geoJson: FeatureCollection<Point>;
  onMapPress(): void;
}

function StillMap({ defaultSettings, geoJson }: Omit<Props, 'onMapPress'>) {
  const { camera } = useContext(MapContext);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new point may lie where the old one did
  useEffect(() => {
    if (defaultSettings) camera?.current?.setCamera({ ...defaultSettings, animationDuration: 0 });
  }, [camera, defaultSettings, geoJson]);
  return (
    <Map
      id="add-edit-map-preview"
      defaultSettings={defaultSettings}
      scrollEnabled={false}
      zoomEnabled={false}
      pitchEnabled={false}
      rotateEnabled={false}
      userLocationVisible={false}
    >
      <CampgroundShapeSource geoJson={geoJson} isSearch />
    </Map>
  );
}

/** A picture of the map around a point, with the way to move it. */
export const MapPreview = ({ onMapPress, ...mapProps }: Props) => (
  <View style={styles.box}>
    <MapContextProvider>
      <StillMap {...mapProps} />
    </MapContextProvider>
    <View style={styles.veil} />
    <Button.Outline eventID="edit_map_location" onPress={onMapPress} style={styles.button}>
      <Text.CtaButton fontColor="$colors-interactionPrimary">Tap to Edit</Text.CtaButton>
    </Button.Outline>
  </View>
);

const styles = ScaledStyleSheet.create({
  box: { height: '180@vs', borderRadius: '@borderRadiusMedium', overflow: 'hidden' },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: '$colors-disableOverlayDark' },
  button: {
    position: 'absolute',
    left: '@medium',
    right: '@medium',
    bottom: '@medium',
    borderWidth: '1@s',
    backgroundColor: '$colors-baseWhite',
  },
});
