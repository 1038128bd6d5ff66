import { useContext } from 'react';
import type { Fetch } from '@/actions/asFetch';
import { getReview, getUser } from '@/actions/fetch';
import { startFetch } from '@/actions/startFetch';
import { type Fetched, useMountEffect } from '@/components';
import type { Campground, User } from '@/store/models/resources';
import type { JoinedReview } from '@/store/models/selectors';
import { useAppDispatch, useAppSelector } from '@/store/react';
import type { RootState } from '@/store/types';
import { CampgroundDetailsStackContext } from '../campground/details/CampgroundDetailsStackContext';
import { getPlace } from '../campground/details/getPlace';
import { ProfileStackContext } from '../profile/ProfileStackContext';
import { ReviewScreenContext } from '../review/ReviewScreenContext';

/** Whose photos or reviews a screen shows. */
export type SubjectType = 'campgrounds' | 'users' | 'reviews';

/** The first that a screen can show, when a link names none of them. */
export const pickSubjectType = <Type extends SubjectType>(type: string | undefined, shown: Type[]): Type =>
  shown.find((known) => known === type) ?? shown[0];

export type SubjectRecord = Partial<
  Omit<Campground, 'type'> & Omit<User, 'type'> & Omit<JoinedReview, 'type'> & { type: string }
>;

interface Subject {
  id?: string;
  select?(state: RootState): unknown;
  get(id: string): Fetch;
}

const NO_RECORD: SubjectRecord = Object.freeze({});

/** The place, user or review of the stack around a screen. */
export function useSubject(type: SubjectType) {
  const place = useContext(CampgroundDetailsStackContext);
  const profile = useContext(ProfileStackContext);
  const review = useContext(ReviewScreenContext);
  const subjects: Record<SubjectType, Subject> = {
    campgrounds: {
      id: place.id,
      select: place.selectCampground,
      get: (id) => getPlace(id, place.locationType),
    },
    users: { id: profile.id, select: profile.selectUser, get: getUser },
    reviews: { id: review.id, select: review.selectReview, get: getReview },
  };
  const { id, select, get } = subjects[type];
  const resource = useAppSelector((state) => select?.(state) as SubjectRecord | undefined) ?? NO_RECORD;
  return { resource, fetch: id ? get(id) : null };
}

/** Opened by a link, a screen loads what the page that leads to it would have loaded. */
export function useFirstLoad(type: SubjectType, list: unknown[], fetched: Fetched) {
  const dispatch = useAppDispatch();
  const { resource, fetch } = useSubject(type);
  useMountEffect(() => {
    if (!resource.id && fetch) void dispatch(startFetch(fetch));
    if (list.length === 0) fetched.load();
  });
}
