import { useContext } from 'react';
import { getMediaItemsForCampground, getUserMedia } from '@/actions/fetch';
import { useFetched } from '@/components';
import type { JoinedMediaItem } from '@/store/models/selectors';
import { EMPTY_LIST } from '@/store/models/selectors/stable';
import { useAppSelector } from '@/store/react';
import { CampgroundDetailsStackContext } from '../campground/details/CampgroundDetailsStackContext';
import { isStationType } from '../campground/details/usePlaceType';
import { ProfileStackContext } from '../profile/ProfileStackContext';
import { ReviewScreenContext } from '../review/ReviewScreenContext';
import { useShowableMedia } from './useMediaItemInfo';
import { type SubjectType, useSubject } from './useSubject';

/** The photos and videos of the place, user or review around, and the way to more of them. */
export function useMedia(type: SubjectType) {
  const place = useContext(CampgroundDetailsStackContext);
  const profile = useContext(ProfileStackContext);
  const { selectMediaItemsForReview } = useContext(ReviewScreenContext);
  const { resource, fetch } = useSubject(type);

  const selectors = {
    campgrounds: place.selectCampgroundMedia,
    users: profile.selectUserMediaItems,
    reviews: selectMediaItemsForReview,
  };
  const items: JoinedMediaItem[] = useAppSelector((state) => selectors[type]?.(state)) ?? EMPTY_LIST;
  const media = useShowableMedia(items);

  // The media of a station or a review come with its record.
  const pages = {
    campgrounds: place.id && !isStationType(place.locationType) && getMediaItemsForCampground(place.id),
    users: profile.id && getUserMedia(profile.id),
    reviews: undefined,
  };
  const fetched = useFetched(pages[type] || fetch);
  const getMediaForSubject = () => {
    if (fetched.hasNextPage) fetched.load();
  };
  return { media, resource, fetched, getMediaForSubject };
}
