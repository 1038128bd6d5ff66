import { useCallback, useRef } from 'react';
import { getUserNetworkReports } from '@/actions/fetch';
import { hasValidCoords } from '@/map/geo/positions';
import { selectGeolocation } from '@/map/geolocation/geolocationSlice';
import { getAtCampground } from '@/map/search/lookups';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { selectCurrentUserNetworkReports } from '@/store/models/selectors';
import { selectIsOffline } from '@/store/network/networkSelectors';
import { useAppSelector, useAppStore } from '@/store/react';
import { selectCurrentUserId } from '@/store/session/sessionSelectors';
import { isAtCampground } from './isAtCampground';
import { useOpenFieldReport } from './useOpenFieldReport';

type Campground = { id?: string } & Parameters<typeof isAtCampground>[0];

const isReported = (reports: ReturnType<typeof selectCurrentUserNetworkReports>, id: string | undefined) =>
  Boolean(reports?.some(({ campgroundId }) => campgroundId === id));

/** Whether a camper stands at a campground that they have not reported on yet. */
export function useFieldReportCheck() {
  const { dispatch, getState } = useAppStore();
  const navigation = useSafeNavigation();
  const openFieldReport = useOpenFieldReport();
  const reports = useAppSelector(selectCurrentUserNetworkReports);
  const isOffline = useAppSelector(selectIsOffline);
  const { coords } = useAppSelector(selectGeolocation).position;
  const hasAsked = useRef(false);

  /** Asks the server once for the campground here, and opens a report on it if the screen is still in front. */
  const checkAtCampground = useCallback(async () => {
    if (isOffline || hasAsked.current || !hasValidCoords(coords)) return;
    hasAsked.current = true;
    const place = await dispatch(getAtCampground(coords.longitude, coords.latitude));
    if (place?.locationType !== 'campground') return;
    const isKnown = () => isReported(selectCurrentUserNetworkReports(getState()), place.locationId);
    // Right after a sign-in the user's reports are still on their way.
    const userId = selectCurrentUserId(getState());
    if (userId && !isKnown()) await dispatch(getUserNetworkReports(userId));
    if (!isKnown() && navigation.isFocused()) openFieldReport(place.locationId);
  }, [isOffline, coords, dispatch, getState, navigation, openFieldReport]);

  const checkShowFieldReportOnCampground = (campground: Campground) =>
    !isOffline && !isReported(reports, campground.id) && isAtCampground(campground, coords);

  return { checkAtCampground, checkShowFieldReportOnCampground };
}
