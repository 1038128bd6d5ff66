import { useEffect, useState } from 'react';
import type { Fetch } from '@/actions/asFetch';
import { getContestLeaderboard, getContestSponsors, getContests } from '@/actions/fetch';
import { type Fetched, useFetched } from '@/components';
import { selectContestByRegion, selectCurrentUserState } from '@/store/models/selectors';
import { useAppDispatch, useAppSelector } from '@/store/react';
import { selectSelectedContestStateId } from '@/store/ui/uiSelectors';
import { updateUI } from '@/store/ui/uiSlice';
import {
  selectActiveContest,
  selectActiveSponsors,
  selectContestIdBySelectedStateId,
} from '../contestSelectors';

function useLoaded(fetch: Fetch | null): Fetched {
  const fetched = useFetched(fetch);
  const { load } = fetched;
  useEffect(load, [load]);
  return fetched;
}

const hasEnded = ({ state }: Fetched) => state !== 'unasked' && state !== 'loading';

/** The state whose contest is asked for: the picked one, at first where the camper is or lives. */
function useStateChoice() {
  const dispatch = useAppDispatch();
  const pickedStateId = useAppSelector(selectSelectedContestStateId);
  const ownStateId = useAppSelector(selectCurrentUserState)?.id;
  useEffect(() => {
    if (!pickedStateId && ownStateId) dispatch(updateUI({ selectedContestStateId: ownStateId }));
  }, [dispatch, pickedStateId, ownStateId]);
  return pickedStateId ?? ownStateId;
}

function useShownContest() {
  const dispatch = useAppDispatch();
  const contest = useAppSelector(selectActiveContest);
  const shownId = contest?.id;
  const pickedId = useAppSelector(selectContestIdBySelectedStateId);
  const localId = useAppSelector(selectContestByRegion)?.id;
  // A picked state without a contest leaves the former one on the screen.
  const nextId = pickedId ?? shownId ?? localId;
  useEffect(() => {
    if (nextId !== shownId) dispatch(updateUI({ selectedContestId: nextId }));
  }, [dispatch, nextId, shownId]);
  return contest;
}

/** Chooses the contest to show and loads what the screen tells of it. */
export function useContest() {
  const selectedStateId = useStateChoice();
  const contest = useShownContest();
  const contests = useLoaded(getContests());
  const sponsors = useLoaded(contest?.hasSponsors ? getContestSponsors(contest.id) : null);
  const leaderboard = useLoaded(contest ? getContestLeaderboard(contest.id) : null);

  const hasSponsors = Boolean(useAppSelector(selectActiveSponsors)?.length);
  const arePrizesKnown = contest ? hasSponsors || hasEnded(sponsors) : hasEnded(contests);
  // Once there, the prizes stay on the screen while those of another contest load.
  const [wereKnown, setWereKnown] = useState(arePrizesKnown);
  if (arePrizesKnown && !wereKnown) setWereKnown(true);
  return { selectedStateId, isLoading: !wereKnown, ranking: contest ? leaderboard : contests };
}
