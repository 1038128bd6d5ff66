import type { GetMapApps } from './types';

/** A browser can't tell what is installed; on a phone these pages offer to continue in their apps. */
export const getMapApps: GetMapApps = async ({ latitude, longitude }) => {
  const place = encodeURIComponent(`${latitude},${longitude}`);
  return [
    { name: 'Google Maps', url: `https://www.google.com/maps/dir/?api=1&destination=${place}` },
    { name: 'Apple Maps', url: `https://maps.apple.com/?daddr=${place}` },
    { name: 'Waze', url: `https://waze.com/ul?ll=${place}&navigate=yes` },
    { name: 'OpenStreetMap', url: `https://www.openstreetmap.org/directions?to=${place}` },
  ];
};

export type { MapApp, MapTarget } from './types';
