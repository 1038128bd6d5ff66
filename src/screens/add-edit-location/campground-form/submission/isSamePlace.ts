import type { FormValues } from '@/components/form/types';
import type { LngLat } from '@/map/geo/types';
import { isNearLandmark } from '../../map/landmark';

const getPoint = ({ longitude, latitude }: FormValues) => [longitude, latitude] as LngLat;

/** Whoever only chose another category enters the same place again; two nameless camps along a road are two. */
export const isSamePlace = (one: FormValues, other: FormValues) =>
  one.name === other.name && isNearLandmark(getPoint(one), { position: getPoint(other) });
