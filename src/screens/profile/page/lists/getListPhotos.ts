import uniq from 'lodash/uniq';
import type { JoinedList } from '@/store/models/selectors';

type PicturedList = Pick<JoinedList, 'photoUrl'> & {
  meta: { listItems: { meta: { campground?: { photoUrl?: string | null } } }[] };
};

/** The photos of a list's card: its own and those of its newest places. Three make a collage; two would not. */
export function getListPhotos({ photoUrl, meta }: PicturedList): string[] {
  const ofPlaces = meta.listItems.map((item) => item.meta.campground?.photoUrl);
  const photos = uniq([photoUrl, ...ofPlaces].filter((url): url is string => Boolean(url)));
  return photos.slice(0, photos.length > 2 ? 3 : 1);
}
