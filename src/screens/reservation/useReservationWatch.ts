import isEmpty from 'lodash/isEmpty';
import { useCallback, useEffect, useRef } from 'react';
import { getUser } from '@/actions/fetch';
import type { FormProps } from '@/components/form/FormProps';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { reservationSiteSelectedEvent } from '@/services/analytics/eventNames';
import { selectCurrentUser } from '@/store/models/selectors';
import { useAppDispatch, useAppSelector } from '@/store/react';
import { selectDisplayedReservation } from './displayedReservation';
import { getWatchedValues, type Watched } from './getWatchedValues';

/** Keeps the wizard's form in step with the reservation and with who is signed in. */
export function useReservationWatch(getEventParams: () => object): NonNullable<FormProps['watchValues']> {
  const dispatch = useAppDispatch();
  const reservation = useAppSelector(selectDisplayedReservation);
  const user = useAppSelector(selectCurrentUser);
  const userId = user?.id;
  const before = useRef<Watched>({ userId, fullName: user?.fullName, email: user?.email });
  const isSiteReported = useRef(false);

  // Their contact and billing details may have changed elsewhere.
  useEffect(() => {
    if (userId) dispatch(getUser(userId));
  }, [dispatch, userId]);

  return useCallback(
    (_setValue, values, setValues) => {
      if (!reservation) return;
      const now: Watched = {
        pricing: reservation.pricingInformation,
        stay: reservation,
        userId: user?.id,
        fullName: user?.fullName,
        email: user?.email,
      };
      const changes = getWatchedValues(values, before.current, now, user);
      before.current = now;
      if (!isEmpty(changes)) setValues(changes);
      if (isSiteReported.current || values.campgroundAccommodationId === null) return;
      isSiteReported.current = true;
      AnalyticsService.event(reservationSiteSelectedEvent, getEventParams());
    },
    [reservation, user, getEventParams],
  );
}
