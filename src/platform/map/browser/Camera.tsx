import isEqual from 'fast-deep-equal';
import type { CameraOptions, Map as MaplibreMap } from 'maplibre-gl';
import { useEffect, useImperativeHandle, useRef } from 'react';
import type { CameraBounds, CameraHandle, CameraProps, CameraStop, MapPosition } from '../types';
import { isByUser } from './loadEngine';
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

const isCovered = (map: MaplibreMap) => map.getContainer().clientWidth === 0;

const isSameArea = (a?: CameraBounds, b?: CameraBounds) => isEqual([a?.ne, a?.sw], [b?.ne, b?.sw]);

/** The same place, if with other edges: a turned device changes them. */
const isSamePlace = ({ bounds, ...stop }: CameraStop, { bounds: otherBounds, ...other }: CameraStop) =>
  isEqual(stop, other) && isSameArea(bounds, otherBounds);

export function Camera({ ref, defaultSettings, animationDuration, animationMode, ...stop }: CameraProps) {
  const { map } = useMapEngine();
  const lastStop = useRef<CameraStop>(undefined);
  const wasMovedAway = useRef(false);
  const wasCovered = useRef(false);

  useEffect(() => {
    const notice = (event: object) => {
      if (isByUser(map, event)) wasMovedAway.current = true;
    };
    // Beneath another screen the map has no size, and aims with one that is made up.
    const aimAgain = () => {
      if (!wasCovered.current || isCovered(map)) return;
      wasCovered.current = false;
      if (lastStop.current && !wasMovedAway.current) move(map, lastStop.current);
    };
    map.on('movestart', notice);
    map.on('resize', aimAgain);
    return () => {
      map.off('movestart', notice);
      map.off('resize', aimAgain);
    };
  }, [map]);

  useEffect(() => {
    const last = lastStop.current;
    if (isEqual(last, stop)) return;
    lastStop.current = stop;
    if (last && wasMovedAway.current && isSamePlace(last, stop)) return;
    wasMovedAway.current = false;
    // Otherwise the engine learns of a new size only later, and aims with the old one.
    map.resize();
    wasCovered.current = isCovered(map);
    if (last) return move(map, { ...stop, animationDuration, animationMode });
    // The first position is where the map opens, not a journey.
    move(map, { ...defaultSettings, animationDuration: 0 });
    move(map, stop);
  });

  useImperativeHandle(ref, (): CameraHandle => {
    const moveAway = (target: CameraStop) => {
      wasMovedAway.current = true;
      move(map, target);
    };
    return {
      setCamera: moveAway,
      flyTo: (centerCoordinate, durationMs = 2000) =>
        moveAway({ centerCoordinate, animationDuration: durationMs, animationMode: 'flyTo' }),
      zoomTo: (zoomLevel, durationMs = 2000) => moveAway({ zoomLevel, animationDuration: durationMs }),
      fitBounds(northEast, southWest, padding, durationMs = 0) {
        const [top, right, bottom, left] = readPadding(padding);
        const sides = { paddingTop: top, paddingRight: right, paddingBottom: bottom, paddingLeft: left };
        const bounds = { ne: northEast, sw: southWest, ...sides };
        wasMovedAway.current = !isSameArea(bounds, lastStop.current?.bounds);
        move(map, { bounds, animationDuration: durationMs });
      },
    };
  }, [map]);
  return null;
}
