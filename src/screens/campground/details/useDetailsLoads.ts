import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import {
  getContestForCampground,
  getDetoursForCampground,
  getDriveTimesForCampground,
  getMediaItemsForCampground,
  getNetworkConnectivityForCampground,
  getPermitForCampground,
  getReviewsForCampground,
} from '@/actions/fetch';
import { useFetched } from '@/components';
import { useAppDispatch } from '@/store/react';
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

/** Loads the place, and a campground's sections, each time the page comes to the front. */
export function useDetailsLoads(id: string, locationType = '') {
  const dispatch = useAppDispatch();
  const place = useFetched(id ? getPlace(id, locationType) : undefined);
  const { load: loadPlace } = place;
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
