import isEqual from 'fast-deep-equal';
import type { CameraOptions, Map as MaplibreMap } from 'maplibre-gl';
import { useEffect, useImperativeHandle, useRef } from 'react';
import type { CameraBounds, CameraHandle, CameraProps, CameraStop, MapPosition } from '../types';
import { useMapEngine } from './MapEngineContext';

function readPadding(padding: number | number[] = 0) {
  const [top, right = top, bottom = top, left = right] = [padding].flat();
  return [top, right, bottom, left];
}

/** The engine throws at a place that is none; the camera of a phone stays where it is. */
const isPlace = (position: MapPosition) => position.every(Number.isFinite) && Math.abs(position[1]) <= 90;

function cameraForBounds(
  map: MaplibreMap,
  { ne, sw, paddingTop = 0, paddingRight = 0, paddingBottom = 0, paddingLeft = 0 }: CameraBounds,
): CameraOptions {
  if (!isPlace(ne) || !isPlace(sw)) return {};
  const padding = { top: paddingTop, right: paddingRight, bottom: paddingBottom, left: paddingLeft };
  return map.cameraForBounds([sw, ne], { padding }) ?? {};
}

function move(
  map: MaplibreMap,
  { centerCoordinate, bounds, zoomLevel, heading, animationDuration = 0, animationMode }: CameraStop,
) {
  const target: CameraOptions = {
    ...(bounds && cameraForBounds(map, bounds)),
    ...(centerCoordinate && isPlace(centerCoordinate) && { center: centerCoordinate }),
    ...(zoomLevel !== undefined && { zoom: zoomLevel }),
    ...(heading !== undefined && { bearing: heading }),
  };
  if (!Object.keys(target).length) return;
  const jumps = !animationDuration || animationMode === 'none' || animationMode === 'moveTo';
  if (jumps) map.jumpTo(target);
  else if (animationMode === 'flyTo') map.flyTo({ ...target, duration: animationDuration });
  else map.easeTo({ ...target, duration: animationDuration });
}

export function Camera({ ref, defaultSettings, animationDuration, animationMode, ...stop }: CameraProps) {
  const { map } = useMapEngine();
  const lastStop = useRef<CameraStop>(undefined);

  useEffect(() => {
    if (isEqual(lastStop.current, stop)) return;
    // The first position is where the map opens, not a journey.
    if (!lastStop.current) {
      move(map, { ...defaultSettings, animationDuration: 0 });
      move(map, stop);
    } else move(map, { ...stop, animationDuration, animationMode });
    lastStop.current = stop;
  });

  useImperativeHandle(
    ref,
    (): CameraHandle => ({
      setCamera: (target) => move(map, target),
      flyTo: (centerCoordinate, durationMs = 2000) =>
        move(map, { centerCoordinate, animationDuration: durationMs, animationMode: 'flyTo' }),
      zoomTo: (zoomLevel, durationMs = 2000) => move(map, { zoomLevel, animationDuration: durationMs }),
      fitBounds(northEast, southWest, padding, durationMs = 0) {
        const [top, right, bottom, left] = readPadding(padding);
        const sides = { paddingTop: top, paddingRight: right, paddingBottom: bottom, paddingLeft: left };
        move(map, { bounds: { ne: northEast, sw: southWest, ...sides }, animationDuration: durationMs });
      },
    }),
    [map],
  );
  return null;
}
