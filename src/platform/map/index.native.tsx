import * as Mapbox from '@rnmapbox/maps';
import { type ComponentProps, type Ref, useEffect, useRef } from 'react';
import { isAndroid } from '@/utils/platform';
import type { MapKit } from './types';

// Each is handed on through a function of ours, so that the compiler holds our properties to the SDK's.

type Events = Pick<
  ComponentProps<typeof Mapbox.MapView>,
  'onCameraChanged' | 'onMapIdle' | 'onMapLoadingError'
>;

export const MapView: MapKit['MapView'] = ({
  ref,
  onCameraChanged,
  onMapIdle,
  onMapLoadingError,
  ...props
}) => {
  // A tile that fails leaves a gap; only a style that fails leaves no map.
  const onError = (error: { sourceId?: string }) => {
    if (!error.sourceId) onMapLoadingError?.();
  };
  return (
    <Mapbox.MapView
      {...props}
      // The SDK types a position as any number of numbers, and leaves out what it tells of an error.
      {...({ onCameraChanged, onMapIdle, onMapLoadingError: onError } as Events)}
      ref={ref as Ref<Mapbox.MapView>}
    />
  );
};

export const Camera: MapKit['Camera'] = ({ ref, ...props }) => {
  // Android may open a map on the equator, at the right longitude (rnmapbox/maps issue 4273): it moves there before
  // it comes near enough to leave the middle of the world. Sent there again, it arrives. A command would come too
  // early: the SDK forgets those for a camera that is not on the screen yet.
  const opening = useRef(isAndroid ? props.defaultSettings : undefined);
  useEffect(() => {
    opening.current = undefined;
  }, []);
  const again = !props.bounds && opening.current && { ...opening.current, animationDuration: 0 };
  return <Mapbox.Camera {...props} {...again} ref={ref as Ref<Mapbox.Camera>} />;
};

export const ShapeSource: MapKit['ShapeSource'] = (props) => <Mapbox.ShapeSource {...props} />;

export const SymbolLayer: MapKit['SymbolLayer'] = (props) => <Mapbox.SymbolLayer {...props} />;

export const CircleLayer: MapKit['CircleLayer'] = (props) => <Mapbox.CircleLayer {...props} />;

export const FillLayer: MapKit['FillLayer'] = (props) => <Mapbox.FillLayer {...props} />;

export const LineLayer: MapKit['LineLayer'] = (props) => <Mapbox.LineLayer {...props} />;

export const Images: MapKit['Images'] = (props) => <Mapbox.Images {...props} />;

export const MarkerView: MapKit['MarkerView'] = (props) => <Mapbox.MarkerView {...props} />;

export const LocationPuck: MapKit['LocationPuck'] = () => <Mapbox.LocationPuck />;

export type * from './types';
