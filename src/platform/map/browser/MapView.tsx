import type { Map as MaplibreMap } from 'maplibre-gl';
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import type { MapViewHandle, MapViewProps } from '../types';
import { loadEngine, readCamera, setGestures } from './loadEngine';
import { loadStyle } from './loadStyle';
import { type MapEngine, MapEngineContext } from './MapEngineContext';
import { Attribution, Compass } from './Ornaments';
import { onSingleTap } from './onSingleTap';

const fill = { position: 'absolute', inset: 0 } as const;

const createHandle = (map: MaplibreMap): MapViewHandle => ({
  getCenter: async () => readCamera(map).properties.center,
  getZoom: async () => map.getZoom(),
  getVisibleBounds: async () => {
    const { ne, sw } = readCamera(map).properties.bounds;
    return [ne, sw];
  },
  getCoordinateFromView: async (point) => {
    const { lng, lat } = map.unproject(point);
    return [lng, lat];
  },
  setSourceVisibility(isVisible, sourceId, sourceLayerId) {
    for (const id of map.getLayersOrder()) {
      const layer = map.getLayer(id);
      if (layer?.source !== sourceId || (sourceLayerId && layer.sourceLayer !== sourceLayerId)) continue;
      map.setLayoutProperty(id, 'visibility', isVisible ? 'visible' : 'none');
    }
  },
});

/** Hands the engine's events to the handlers of the last render. */
function listen({ map, contents }: MapEngine, props: { current: MapViewProps }) {
  map.on('move', (event) => props.current.onCameraChanged?.(readCamera(map, event)));
  map.on('idle', () => props.current.onMapIdle?.(readCamera(map)));
  map.on('load', () => props.current.onDidFinishLoadingMap?.());
  map.on('style.load', () => {
    contents.onStyleLoaded();
    props.current.onDidFinishLoadingStyle?.();
  });
  map.on('error', (event) => {
    // A tile that fails leaves a gap; only a style that fails leaves no map.
    if (!('sourceId' in event || 'tile' in event)) props.current.onMapLoadingError?.();
  });
  onSingleTap(map, ({ point, lngLat: { lng, lat } }) => {
    if (contents.press(point, [lng, lat])) return;
    props.current.onPress?.({
      type: 'Feature',
      geometry: { type: 'Point', coordinates: [lng, lat] },
      properties: { screenPointX: point.x, screenPointY: point.y },
    });
  });
}

/** The browser's half of the map view. The engine and all that stands in the view come once it has loaded. */
export function MapView(props: MapViewProps) {
  const { ref, styleURL, style, children, attributionPosition, compassEnabled = true } = props;
  const { scrollEnabled, zoomEnabled, rotateEnabled, pitchEnabled } = props;
  const container = useRef<HTMLDivElement>(null);
  const latest = useRef(props);
  const [engine, setEngine] = useState<MapEngine>();

  useEffect(() => {
    latest.current = props;
  });

  useEffect(() => {
    let isGone = false;
    let started: MapEngine | undefined;
    const stop = () => {
      started?.contents.onStyleLeft();
      started?.map.remove();
    };
    loadEngine(container.current as HTMLElement).then(
      (loaded) => {
        started = loaded;
        if (isGone) return stop();
        listen(loaded, latest);
        setEngine(loaded);
      },
      () => isGone || latest.current.onMapLoadingError?.(),
    );
    return () => {
      isGone = true;
      stop();
    };
  }, []);

  useEffect(() => {
    if (!engine || !styleURL) return;
    return loadStyle(styleURL, {
      onLoaded(loaded) {
        engine.contents.onStyleLeft();
        engine.map.setStyle(loaded, { diff: false });
      },
      onFailed: () => latest.current.onMapLoadingError?.(),
    });
  }, [engine, styleURL]);

  useEffect(() => {
    if (engine) setGestures(engine.map, { scrollEnabled, zoomEnabled, rotateEnabled, pitchEnabled });
  }, [engine, scrollEnabled, zoomEnabled, rotateEnabled, pitchEnabled]);

  useImperativeHandle(ref, () => (engine ? createHandle(engine.map) : null) as MapViewHandle, [engine]);

  return (
    <View style={style}>
      <div ref={container} style={fill} />
      {engine && (
        <MapEngineContext value={engine}>
          {children}
          {compassEnabled && <Compass {...props} />}
          <Attribution position={attributionPosition} />
        </MapEngineContext>
      )}
    </View>
  );
}
