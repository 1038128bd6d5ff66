import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import {
  getContestForCampground,
  getDetoursForCampground,
  getDriveTimesForCampground,
  getMediaItemsForCampground,
  getNetworkConnectivityForCampground,
  getPermitForCampground,
  getReviewsForCampground,
} from '@/actions/fetch';
import { startFetch } from '@/actions/startFetch';
import { useFetched } from '@/components';
import { selectIsOffline } from '@/store/network/networkSelectors';
import { useAppDispatch, useAppSelector, useAppStore } from '@/store/react';
import { getFetchState } from '@/store/requests/fetchState';
import { selectGETRequests } from '@/store/requests/requestsSelectors';
import { getPlace } from './getPlace';
import { isStationType } from './usePlaceType';
import { useSponsorCollections } from './useSponsorCollections';

/** What the sections of a campground's page show; each reads it from the store. */
const sectionLoads = [
  getReviewsForCampground,
  getMediaItemsForCampground,
  getContestForCampground,
  getDetoursForCampground,
  getDriveTimesForCampground,
  getNetworkConnectivityForCampground,
  getPermitForCampground,
];

/** What failed for want of a connection is loaded when it is back; the place itself sees to that. */
function useReloadOnReconnect(id: string, locationType: string) {
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  const isOffline = useAppSelector(selectIsOffline);
  useEffect(() => {
    if (isOffline || !id || isStationType(locationType)) return;
    const records = selectGETRequests(getState());
    for (const getSection of sectionLoads) {
      const fetch = getSection(id);
      if (getFetchState(records, fetch.request) === 'failed') dispatch(startFetch(fetch));
    }
  }, [isOffline, id, locationType, dispatch, getState]);
}

/** Loads the place, and a campground's sections, each time the page comes to the front. */
export function useDetailsLoads(id: string, locationType = '') {
  const dispatch = useAppDispatch();
  const place = useFetched(id ? getPlace(id, locationType) : undefined);
  const { load: loadPlace } = place;
  useReloadOnReconnect(id, locationType);
  const { load: loadSponsors, ...sponsors } = useSponsorCollections(id);

  useFocusEffect(
    useCallback(() => {
      if (!id) return;
      loadPlace();
      if (isStationType(locationType)) return;
      for (const getSection of sectionLoads) dispatch(getSection(id));
      void loadSponsors();
    }, [dispatch, id, locationType, loadPlace, loadSponsors]),
  );
  return { place, sponsors };
}
