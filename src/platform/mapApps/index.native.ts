import { Linking, Platform } from 'react-native';
import schemes from './schemes.json';
import type { GetMapApps, MapApp, MapTarget } from './types';

const apps: Record<string, { name: string; path(target: MapTarget): string }> = {
  maps: { name: 'Apple Maps', path: ({ latitude, longitude }) => `//?daddr=${latitude},${longitude}` },
  comgooglemaps: {
    name: 'Google Maps',
    path: ({ latitude, longitude }) => `//?daddr=${latitude},${longitude}&directionsmode=driving`,
  },
  'google.navigation': {
    name: 'Google Maps',
    path: ({ latitude, longitude }) => `q=${latitude},${longitude}`,
  },
  waze: { name: 'Waze', path: ({ latitude, longitude }) => `//?ll=${latitude},${longitude}&navigate=yes` },
  'here-route': {
    name: 'HERE WeGo',
    path: ({ latitude, longitude }) => `//mylocation/${latitude},${longitude}`,
  },
  om: { name: 'Organic Maps', path: ({ latitude, longitude }) => `//map?v=1&ll=${latitude},${longitude}` },
  mapsme: { name: 'MAPS.ME', path: ({ latitude, longitude }) => `//map?v=1&ll=${latitude},${longitude}` },
  osmandmaps: {
    name: 'OsmAnd',
    path: ({ latitude, longitude }) => `//?lat=${latitude}&lon=${longitude}&z=14`,
  },
  'com.sygic.aura': {
    name: 'Sygic',
    path: ({ latitude, longitude }) => `//coordinate%7C${longitude}%7C${latitude}%7Cdrive`,
  },
  citymapper: {
    name: 'Citymapper',
    path: ({ latitude, longitude }) => `//directions?endcoord=${latitude},${longitude}`,
  },
  // Android then lists everything that takes a position.
  geo: {
    name: 'Other apps',
    path: ({ latitude, longitude }) => `${latitude},${longitude}?q=${latitude},${longitude}`,
  },
};

/** iOS always has its own maps, and needs not be asked. */
const candidates = Platform.OS === 'ios' ? ['maps', ...schemes.ios] : schemes.android;

export const getMapApps: GetMapApps = async (target) => {
  const found = candidates.map(async (scheme): Promise<MapApp | undefined> => {
    const { name, path } = apps[scheme];
    const url = `${scheme}:${path(target)}`;
    const isInstalled = scheme === 'maps' || (await Linking.canOpenURL(url).catch(() => false));
    return isInstalled ? { name, url } : undefined;
  });
  return (await Promise.all(found)).filter((app) => app !== undefined);
};

export type { MapApp, MapTarget } from './types';
