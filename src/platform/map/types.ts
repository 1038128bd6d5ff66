import type {
  CircleLayerStyle,
  FillLayer,
  FillLayerStyle,
  LineLayerStyle,
  SymbolLayerStyle,
} from '@rnmapbox/maps';
import type { Feature, FeatureCollection, Geometry } from 'geojson';
import type { ComponentProps, ComponentType, ReactElement, ReactNode, Ref } from 'react';
import type { ImageSourcePropType, StyleProp, ViewStyle } from 'react-native';

/** [longitude, latitude] */
export type MapPosition = [number, number];
/** Pixels of the map view, from its top left corner. */
export type MapPoint = [number, number];

export interface CameraState {
  properties: {
    center: MapPosition;
    zoom: number;
    heading: number;
    pitch: number;
    bounds: { ne: MapPosition; sw: MapPosition };
  };
  gestures: { isGestureActive: boolean };
}

/** Distances from two edges of the map view. */
export type OrnamentPosition =
  | { top: number; left: number }
  | { top: number; right: number }
  | { bottom: number; left: number }
  | { bottom: number; right: number };

export interface MapViewHandle {
  getCenter(): Promise<MapPosition>;
  getZoom(): Promise<number>;
  /** [north-east, south-west] */
  getVisibleBounds(): Promise<[MapPosition, MapPosition]>;
  getCoordinateFromView(point: MapPoint): Promise<MapPosition>;
  /** Shows or hides every layer of the style that draws this part of one of its sources. */
  setSourceVisibility(isVisible: boolean, sourceId: string, sourceLayerId?: string): void;
}

export interface MapViewProps {
  ref?: Ref<MapViewHandle>;
  styleURL?: string;
  logoEnabled?: boolean;
  scaleBarEnabled?: boolean;
  compassEnabled?: boolean;
  compassFadeWhenNorth?: boolean;
  /** 0 top left, 1 top right, 2 bottom left, 3 bottom right. */
  compassViewPosition?: number;
  compassViewMargins?: { x: number; y: number };
  attributionPosition?: OrnamentPosition;
  scrollEnabled?: boolean;
  /** For a map in a scroll view: on Android, the scroll view would else take every drag up or down. */
  requestDisallowInterceptTouchEvent?: boolean;
  zoomEnabled?: boolean;
  rotateEnabled?: boolean;
  pitchEnabled?: boolean;
  /** A press that meets no feature of a source with a press handler. */
  onPress?(feature: Feature): void;
  onDidFinishLoadingStyle?(): void;
  onDidFinishLoadingMap?(): void;
  onMapLoadingError?(): void;
  onCameraChanged?(state: CameraState): void;
  onMapIdle?(state: CameraState): void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export interface CameraPadding {
  paddingTop?: number;
  paddingRight?: number;
  paddingBottom?: number;
  paddingLeft?: number;
}

export type CameraBounds = { ne: MapPosition; sw: MapPosition } & CameraPadding;

export interface CameraStop {
  centerCoordinate?: MapPosition;
  bounds?: CameraBounds;
  zoomLevel?: number;
  heading?: number;
  animationDuration?: number;
  animationMode?: 'flyTo' | 'easeTo' | 'linearTo' | 'moveTo' | 'none';
}

export interface CameraHandle {
  setCamera(stop: CameraStop): void;
  flyTo(centre: MapPosition, durationMs?: number): void;
  zoomTo(zoomLevel: number, durationMs?: number): void;
  /** Padding: all sides, [vertical, horizontal] or [top, right, bottom, left]. */
  fitBounds(
    northEast: MapPosition,
    southWest: MapPosition,
    padding?: number | number[],
    durationMs?: number,
  ): void;
}

/** Each change of a field moves the camera there. */
export interface CameraProps extends CameraStop {
  ref?: Ref<CameraHandle>;
  /** Where the camera starts. */
  defaultSettings?: CameraStop;
}

export interface SourcePress {
  /** The topmost first. */
  features: Feature[];
  coordinates: { latitude: number; longitude: number };
  point: { x: number; y: number };
}

export interface ShapeSourceProps {
  id: string;
  shape: Feature | FeatureCollection | Geometry;
  cluster?: boolean;
  clusterRadius?: number;
  clusterMaxZoomLevel?: number;
  /** Size of the finger, in pixels. */
  hitbox?: { width: number; height: number };
  onPress?(press: SourcePress): void;
  children?: ReactElement | ReactElement[];
}

export type LayerFilter = ComponentProps<typeof FillLayer>['filter'];

export interface LayerProps<Style> {
  id: string;
  style: Style;
  filter?: LayerFilter;
  minZoomLevel?: number;
  /** The layer is hidden from this zoom on. */
  maxZoomLevel?: number;
  /** The layer goes right below this one, which has to come first: iPhones never draw it otherwise. */
  belowLayerID?: string;
}

export interface MapImagesProps {
  images: Record<string, ImageSourcePropType>;
}

export interface MarkerViewProps {
  coordinate: MapPosition;
  /** The point of the child that stands on the coordinate, from (0, 0) to (1, 1). */
  anchor?: { x: number; y: number };
  children: ReactElement;
}

export interface MapKit {
  MapView: ComponentType<MapViewProps>;
  Camera: ComponentType<CameraProps>;
  /** Geometry and the layers that draw it. */
  ShapeSource: ComponentType<ShapeSourceProps>;
  SymbolLayer: ComponentType<LayerProps<SymbolLayerStyle>>;
  CircleLayer: ComponentType<LayerProps<CircleLayerStyle>>;
  FillLayer: ComponentType<LayerProps<FillLayerStyle>>;
  LineLayer: ComponentType<LayerProps<LineLayerStyle>>;
  /** Pictures that layers name. */
  Images: ComponentType<MapImagesProps>;
  /** A view that stands on a coordinate. For a few; many places are a source. */
  MarkerView: ComponentType<MarkerViewProps>;
  /** The mark of the user's position; draws nothing without the permission. */
  LocationPuck: ComponentType;
}
