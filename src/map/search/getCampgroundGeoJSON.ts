import type { Feature, FeatureCollection, Point } from 'geojson';
import { get } from '@/api/requests';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import type { AppThunk } from '@/store/types';
import { buildSearchParams } from './buildSearchParams';
import type { SearchFilters } from './combineAppliedFilters';

/** What the server tells of a place on the map. */
export interface PinProperties {
  id: string | number;
  /** "campground", "water_station" or "dump_station". */
  location_type?: string;
  rating?: number;
  booking_method?: string | null;
  pin_type?: string;
  /** false: taken on the chosen days. */
  available?: boolean;
  [field: string]: unknown;
}

export type Pin = Feature<Point, PinProperties>;
export type PinCollection = FeatureCollection<Point, PinProperties>;

export const noPins: PinCollection = { type: 'FeatureCollection', features: [] };

/** The pins of a search; nothing when it fails. */
export const getCampgroundGeoJSON =
  (filters?: SearchFilters, sort?: string): AppThunk<Promise<PinCollection | undefined>> =>
  async (dispatch) => {
    try {
      const answer = await dispatch(
        get<PinCollection>('locations.geojson', buildSearchParams(filters, sort)),
      );
      return answer?.data;
    } catch (error) {
      AnalyticsService.exception('get_campground_geojson_failed', error);
      return undefined;
    }
  };
