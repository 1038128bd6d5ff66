import { buildSettings } from '@/utils/buildSettings';
import { isDictionary } from '@/utils/guards';

export interface GeoRecord {
  city?: string;
  region?: string;
  lat?: string | number;
  long?: string | number;
}

const TIMEOUT_MS = 3000;

/** Where the device's address roughly is; nothing when that isn't known within 3 seconds. */
export async function lookUpGeoIP(): Promise<GeoRecord | undefined> {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), TIMEOUT_MS);
  try {
    const response = await fetch(`${buildSettings.API_HOST}/edge/geoip`, { signal: controller.signal });
    const body: unknown = response.ok ? await response.json() : undefined;
    if (!isDictionary(body)) return undefined;
    const { city, region, lat, long } = body as GeoRecord;
    return { city, region, lat, long };
  } catch {
    return undefined;
  } finally {
    clearTimeout(timer);
  }
}
