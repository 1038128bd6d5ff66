import { useContext } from 'react';
import { getReviewsForCampground, getUserReviews } from '@/actions/fetch';
import { useFetched } from '@/components';
import type { JoinedReview } from '@/store/models/selectors';
import { EMPTY_LIST } from '@/store/models/selectors/stable';
import { useAppSelector } from '@/store/react';
import { CampgroundDetailsStackContext } from '../campground/details/CampgroundDetailsStackContext';
import { useSubject } from '../media/useSubject';
import { ProfileStackContext } from '../profile/ProfileStackContext';

/** The reviews of the place or by the user around, newest first, and the way to more of them. */
export function useReviews(type: 'campgrounds' | 'users') {
  const place = useContext(CampgroundDetailsStackContext);
  const profile = useContext(ProfileStackContext);
  const { resource } = useSubject(type);
  const isUser = type === 'users';
  const select = isUser ? profile.selectUserReviews : place.selectCampgroundReviews;
  const reviews: JoinedReview[] = useAppSelector((state) => select?.(state)) ?? EMPTY_LIST;
  const id = select && (isUser ? profile.id : place.id);
  const fetched = useFetched(id ? (isUser ? getUserReviews : getReviewsForCampground)(id) : null);
  return { reviews, resource, fetched };
}
