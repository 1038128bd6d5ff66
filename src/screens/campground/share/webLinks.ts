import { selectApiHostOverride } from '@/store/devOverrides/devOverridesSelectors';
import type { RootState } from '@/store/types';
import { buildSettings } from '@/utils/buildSettings';
import { kebabCase } from '@/utils/words';

export interface LinkedCampground {
  name?: string | null;
  regionName?: string | null;
  slug?: string | null;
}

const path = (...segments: (string | null | undefined)[]) =>
  segments.map((segment) => segment ?? '').join('/');

const campgroundPath = ({ regionName, slug }: LinkedCampground) =>
  path('camping', kebabCase(regionName ?? ''), slug);

/** Where a model shows on the public web site. */
export const webPaths = {
  campground: campgroundPath,
  review: (campground: LinkedCampground, reviewId?: string) =>
    path(campgroundPath(campground), 'reviews', reviewId),
  mediaItem: (campground: LinkedCampground, mediaItemId?: string) =>
    path(campgroundPath(campground), 'gallery', mediaItemId),
  list: (slug?: string | null) => path('list', slug),
  trip: (tripId?: string) => path('trips', 'summary', tripId),
};

/** The web site that belongs to the server in use. */
export const selectWebHost = (state: RootState) => selectApiHostOverride(state) || buildSettings.API_HOST;
