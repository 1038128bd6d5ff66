import { useMemo } from 'react';
import { bbox, distance, points } from '@/map/geo';
import type { LngLat } from '@/map/geo/types';
import type { ListedPlace } from '@/map/search/listedPlace';

const getPoint = ({ longitude, latitude }: ListedPlace) => [longitude, latitude] as LngLat;

/** From the north-east corner of the results on, so that neighbours on the map are neighbours in the carousel. */
export function sortForCarousel(results: ListedPlace[]): ListedPlace[] {
  if (!results.length) return results;
  const box = bbox(points(results.map(getPoint)) as never);
  if (!box) return results;
  const [, , east, north] = box;
  return results
    .map((result) => ({ result, miles: distance(getPoint(result), [east, north], { units: 'miles' }) }))
    .sort((a, b) => a.miles - b.miles)
    .map(({ result }) => result);
}

export const useCarouselResults = (results: ListedPlace[]) =>
  useMemo(() => sortForCarousel(results), [results]);
