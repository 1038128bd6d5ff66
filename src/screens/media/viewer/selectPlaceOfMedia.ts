import { selectModelsByTypeById } from '@/store/models/modelsSelectors';
import { getParents } from '@/store/models/modelTypes';
import type { Campground, MediaItem } from '@/store/models/resources';
import type { RootState } from '@/store/types';

const placeTypes = ['campgrounds', 'waterStations', 'dumpStations'];

/** The campground or station that a photo or video shows. */
export function selectPlaceOfMedia(state: RootState, item: MediaItem) {
  const parent = getParents(item).find(({ type }) => placeTypes.includes(type));
  const places = parent && selectModelsByTypeById(state)[parent.type];
  return places?.[String(parent?.id)] as Campground | undefined;
}
