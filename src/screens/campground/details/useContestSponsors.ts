import { useEffect, useMemo } from 'react';
import { getContestSponsors } from '@/actions/fetch';
import { makeSelectContestForCampground } from '@/screens/review/contestSelectors';
import { useAppDispatch, useAppSelector } from '@/store/react';

/** Loads who sponsors the contest of the place's region. */
export function useContestSponsors(campgroundId: string) {
  const dispatch = useAppDispatch();
  const contest = useAppSelector(useMemo(() => makeSelectContestForCampground(campgroundId), [campgroundId]));
  const sponsoredId = contest?.hasSponsors ? contest.id : undefined;
  useEffect(() => {
    if (sponsoredId) dispatch(getContestSponsors(sponsoredId));
  }, [dispatch, sponsoredId]);
}
