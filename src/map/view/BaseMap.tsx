import { type ReactNode, useContext, useMemo, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ScaledStyleSheet, scale, spacingStandards, View, verticalScale } from '@/components';
import {
  Camera,
  type CameraHandle,
  type CameraPadding,
  type CameraStop,
  LocationPuck,
  MapView,
  type MapViewHandle,
  type MapViewProps,
} from '@/platform/map';
import { MapContext } from '../contexts/MapContext';
import type { RegionFeature } from '../geo/camera';
import type { Bounds } from '../geo/types';
import { defaultCoordinator } from '../geolocation/constants';
import { useMapStyle } from './useMapStyle';
import { useRegionEvents } from './useRegionEvents';

const ANIMATION_MS = 250;
const TOP_RIGHT = 1;
const wholeCountry: CameraStop = { centerCoordinate: defaultCoordinator, zoomLevel: 2.5 };

export interface BaseMapProps extends Omit<MapViewProps, 'style' | 'ref'> {
  /** The map's name in its events. */
  id?: string;
  defaultSettings?: CameraStop;
  /** What the camera shows, [north-east, south-west]; each change moves it. */
  cameraBounds?: Bounds;
  padding?: CameraPadding;
  zoomLevel?: number;
  compassViewMarginsY?: number;
  userLocationVisible?: boolean;
  onRegionIsChanging?(region: RegionFeature): void;
  onRegionDidChange?(region: RegionFeature): void;
  /** Lies over the map, not in it. */
  cover?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Land, roads, camera and its reports. Whatever else a map shows are its children. */
export function BaseMap({
  id,
  children,
  defaultSettings = wholeCountry,
  cameraBounds,
  padding,
  zoomLevel,
  compassViewMarginsY = verticalScale(spacingStandards.mediumLarge),
  userLocationVisible = false,
  onRegionIsChanging,
  onRegionDidChange,
  cover,
  style,
  ...mapViewProps
}: BaseMapProps) {
  const references = useContext(MapContext);
  const ownMap = useRef<MapViewHandle>(null);
  const ownCamera = useRef<CameraHandle>(null);
  const map = references.map ?? ownMap;
  const { hasLoadedStyle, ...styleProps } = useMapStyle(map, id);
  const regionEvents = useRegionEvents({ onRegionIsChanging, onRegionDidChange });

  const bounds = useMemo(() => {
    const [ne, sw] = cameraBounds ?? [];
    return ne?.[0] && sw?.[0] ? { ne, sw, ...padding } : undefined;
  }, [cameraBounds, padding]);

  return (
    <View testID="map" style={[styles.fill, style]}>
      <MapView
        ref={map}
        logoEnabled={false}
        scaleBarEnabled={false}
        compassEnabled
        compassViewPosition={TOP_RIGHT}
        compassViewMargins={{ x: scale(spacingStandards.mediumSmall), y: compassViewMarginsY }}
        compassFadeWhenNorth={hasLoadedStyle}
        rotateEnabled
        pitchEnabled={false}
        {...styleProps}
        {...regionEvents}
        {...mapViewProps}
        style={styles.fill}
      >
        {userLocationVisible && <LocationPuck />}
        <Camera
          ref={references.camera ?? ownCamera}
          animationDuration={ANIMATION_MS}
          defaultSettings={defaultSettings}
          bounds={bounds}
          zoomLevel={zoomLevel}
        />
        {children}
      </MapView>
      {cover}
    </View>
  );
}

const styles = ScaledStyleSheet.create({ fill: { width: '100%', height: '100%' } });
