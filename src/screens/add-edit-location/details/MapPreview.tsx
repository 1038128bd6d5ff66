/*
 * Draws a still map with the given points, a dark veil over it and a button on top that leads to
 * editing the position. The order of the children matters, because the later ones lie above the
 * earlier ones.
 */
import type { FeatureCollection, Point } from 'geojson';
import { StyleSheet } from 'react-native';
import { Button, ScaledStyleSheet, Text, View } from '@/components';
import { CampgroundShapeSource, StillMap } from '@/map/view';
import type { CameraStop } from '@/platform/map';

interface Props {
  /** Absent for a place without a position. */
  defaultSettings?: CameraStop;
  /**
   * The points drawn on the map. They are separate from the camera, so a caller that moves the
   * place has to update both.
   */
  geoJson: FeatureCollection<Point>;
  onMapPress(): void;
}

/** A picture of the map around a point, with the way to move it. */
export const MapPreview = ({ onMapPress, defaultSettings, geoJson }: Props) => (
  <View style={styles.box}>
    <StillMap id="add-edit-map-preview" defaultSettings={defaultSettings} userLocationVisible={false}>
      <CampgroundShapeSource geoJson={geoJson} isSearch />
    </StillMap>
    <View style={styles.veil} />
    <Button.Outline eventID="edit_map_location" onPress={onMapPress} style={styles.button}>
      <Text.CtaButton fontColor="$colors-interactionPrimary">Tap to Edit</Text.CtaButton>
    </Button.Outline>
  </View>
);

/**
 * The box clips the map to its rounded corners. Veil and button are positioned absolutely and take
 * no height from the map; equal left and right offsets stretch the button across the box.
 */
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
