/*
 * Fetches the outlines of a drive time and builds updates for the drive-time part of a search.
 * Loading only returns the shapes and stores nothing, so the caller has to keep them; the other
 * functions write to the applied search of a map or to the search config.
 */
import { toGeoJSON } from '@mapbox/polyline';
import round from 'lodash/round';
import { get } from '@/api/requests';
import type { AppThunk } from '@/store/types';
import type { LngLat } from '../geo/types';
import { updateSearchConfig } from '../search/searchConfigSlice';
import type { DriveTime, IsochroneShape } from '../search/types';
import { updateAppliedSearch } from '../search/updateAppliedSearch';

interface Isolines {
  data?: { polygons?: { outerPolyline: string }[] }[];
}

/** The outlines of what can be reached from a point in a time; nothing when the server does not tell. */
export const loadIsolines =
  ({
    origin,
    duration,
    distance,
  }: {
    origin: { longitude: number; latitude: number };
    duration: string;
    distance?: number;
  }): AppThunk<Promise<IsochroneShape[] | undefined>> =>
  async (dispatch) => {
    try {
      // The origin is sent with the longitude first, as in `-105.1,39.7`.
      const answer = await dispatch(
        get<Isolines>('isolines', {
          origin: `${origin.longitude},${origin.latitude}`,
          duration,
          distance,
        }),
      );
      // Only the first entry of the answer is read, and an empty polygon list counts as no
      // outline.
      const polygons = answer?.data?.data?.[0]?.polygons;
      if (!polygons?.length) return undefined;
      // `toGeoJSON` turns the latitude-first points of a polyline into the longitude-first order
      // of GeoJSON.
      return polygons.map(({ outerPolyline }) => {
        return { type: 'LineString', coordinates: toGeoJSON(outerPolyline).coordinates as LngLat[] };
      });
    } catch {
      // A failed request or decoding ends like an empty answer, so callers can't tell them apart
      // and need no catch.
      return undefined;
    }
  };

/**
 * Both keys become null in one update, so neither outlives the other.
 */
export const clearIsolines = (mapKey?: string) =>
  updateAppliedSearch({ driveTime: { shapes: null, shapesFor: null } }, mapKey);

/** Sets where drive times start. About 100 meters are near enough, and fewer start points are asked for. */
export const updateDriveTimeLocation = (
  { origin, originName, originID, originType }: DriveTime,
  mapKey?: string,
) =>
  updateAppliedSearch(
    {
      driveTime: {
        origin: origin && { longitude: round(origin.longitude, 3), latitude: round(origin.latitude, 3) },
        originName,
        originID,
        originType,
      },
    },
    mapKey,
  );

/**
 * Goes to the search config rather than to the applied search of one map, so it takes no map key.
 */
export const setDriveTimeLocationRequested = () =>
  updateSearchConfig({ driveTime: { locationRequested: true } });
