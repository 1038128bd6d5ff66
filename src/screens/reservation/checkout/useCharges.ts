import { useEffect } from 'react';
import { getReservationItems } from '@/actions/fetch';
import { useFetched } from '@/components/fetched/useFetched';
import { useAppSelector } from '@/store/react';
import {
  selectDisplayedReservation,
  selectReservationItemsByDisplayedReservationId,
} from '../displayedReservation';

/** What the total of the displayed reservation consists of. The lines of an earlier total don't count. */
export function useCharges() {
  const { id, total } = useAppSelector(selectDisplayedReservation) ?? {};
  const items = useAppSelector(selectReservationItemsByDisplayedReservationId);
  const fetched = useFetched(id ? getReservationItems(id) : undefined);
  const { load, state } = fetched;
  // biome-ignore lint/correctness/useExhaustiveDependencies: another total has other lines
  useEffect(load, [load, total]);
  return { items: state === 'loaded' ? items : undefined, fetched };
}
