import type { Campground } from '@/store/models/resources';
import type { TripStop } from '../types';

/** The campground at a stop, once it is loaded. */
export function getCampground({ meta }: TripStop): Campground | undefined {
  return meta?.subject?.type === 'campgrounds' ? meta.subject : undefined;
}
