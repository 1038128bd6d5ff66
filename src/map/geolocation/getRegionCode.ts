import { basicInstance } from '@/api/clients';
import { buildSettings } from '@/utils/buildSettings';

interface GeocodingAnswer {
  features?: { properties?: { short_code?: string } }[];
}

/** The state that a point lies in ("OR"), from the map provider. Gives nothing when that can't be told. */
export async function getRegionCode(longitude: number, latitude: number, signal?: AbortSignal) {
  const { MAPBOX_API_URL, MAPBOX_TOKEN } = buildSettings;
  try {
    const { data } = await basicInstance.get<GeocodingAnswer>(
      `${MAPBOX_API_URL}/geocoding/v5/mapbox.places/${longitude},${latitude}.json`,
      { params: { access_token: MAPBOX_TOKEN, types: 'region' }, signal },
    );
    // Country and state: "US-OR".
    const code = data.features?.[0]?.properties?.short_code;
    return code?.split('-').at(-1)?.toUpperCase();
  } catch {
    return undefined;
  }
}
