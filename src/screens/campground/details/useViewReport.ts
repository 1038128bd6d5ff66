import { useEffect, useRef } from 'react';
import { useMountEffect } from '@/components';
import { useAppStoreReview } from '@/navigation/appReview/useAppStoreReview';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { campgroundViewEvent } from '@/services/analytics/eventNames';
import { addToHistory } from '@/store/history/historySlice';
import { selectCurrentUser } from '@/store/models/selectors';
import { useAppDispatch, useAppStore } from '@/store/react';
import { incrementScreenViewCount } from '@/store/uiPersisted/uiPersistedSlice';
import type { PlaceDetails } from './useCampground';

function reportView(place: PlaceDetails, user: ReturnType<typeof selectCurrentUser>) {
  const { id, type, partner, operatorId, latitude, longitude } = place;
  AnalyticsService.event(campgroundViewEvent, place);
  if (partner) AnalyticsService.event(`view_${partner}_partner_campground`, { id });
  AnalyticsService.iterableEvent({
    eventName: 'campgroundView',
    email: user?.email,
    userId: user?.id,
    params: {
      campground_geo_location: { lat: latitude, lon: longitude },
      campgroundId: id,
      campgroundManagerId: type === 'campgrounds' ? operatorId : false,
    },
  });
}

/** Counts the visit when the page opens, and reports it as soon as the place is known. */
export function useViewReport(campgroundId: string, place: PlaceDetails) {
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  const { increment } = useAppStoreReview();
  const isReported = useRef(false);

  useMountEffect(() => {
    increment('campgroundVisitedCount');
    dispatch(addToHistory('campgrounds', campgroundId));
  });
  useEffect(() => {
    if (!place.id || isReported.current) return;
    isReported.current = true;
    reportView(place, selectCurrentUser(getState()));
  }, [place, getState]);
  useMountEffect(() => {
    dispatch(incrementScreenViewCount('CampgroundDetails'));
  });
}
