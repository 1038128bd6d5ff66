import { useEffect, useState } from 'react';
import { type GeoPosition, geolocation } from '../../geolocation';
import type { MapPosition } from '../types';
import { MarkerView } from './MarkerView';

const watchOptions = { enableHighAccuracy: true, distanceFilterMeters: 5, intervalMs: 5000 };
const lastFix = { enableHighAccuracy: false, timeoutMs: 10_000, maximumAgeMs: Number.POSITIVE_INFINITY };

const dot = {
  width: 16,
  height: 16,
  border: '3px solid #fff',
  borderRadius: '50%',
  background: '#2f7fe0',
  boxShadow: '0 0 0 10px rgba(47, 127, 224, 0.16), 0 1px 4px rgba(30, 45, 60, 0.45)',
} as const;

/** True once the user lets the app know the position: drawing a map must not ask for it. */
function useMayLocate() {
  const [mayLocate, setMayLocate] = useState(false);
  useEffect(() => {
    let permission: PermissionStatus | undefined;
    const update = () => setMayLocate(permission?.state === 'granted');
    navigator.permissions?.query({ name: 'geolocation' }).then(
      (status) => {
        permission = status;
        permission.addEventListener('change', update);
        update();
      },
      () => undefined,
    );
    return () => permission?.removeEventListener('change', update);
  }, []);
  return mayLocate;
}

export function LocationPuck() {
  const mayLocate = useMayLocate();
  const [position, setPosition] = useState<MapPosition>();
  useEffect(() => {
    if (!mayLocate) return;
    const show = ({ coords }: GeoPosition) => setPosition([coords.longitude, coords.latitude]);
    // A watch may stay silent until the device moves.
    geolocation.getCurrentPosition(lastFix).then(show, () => undefined);
    const watch = geolocation.watchPosition(show, watchOptions);
    return () => geolocation.clearWatch(watch);
  }, [mayLocate]);
  if (!mayLocate || !position) return null;
  return (
    <MarkerView coordinate={position}>
      <div role="img" aria-label="Your location" style={dot} />
    </MarkerView>
  );
}
