/*
 * Turns a pick into the next step: a search on the map, the choice of dates or a prompt. `handle`
 * is the standard way and gives known places to `searchPlace`, while a near me pick first needs a
 * position. A host's `customBehaviorCb` stands in front of it and decides whether `handle` runs.
 */
import { useCallback } from 'react';
import { showPrompt } from '@/navigation/prompt/promptSlice';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useAppDispatch } from '@/store/react';
import { statesById } from '@/utils/usStates';
import { useDisplayedMapKey } from '../contexts/SearchMapContext';
import { ANY_DRIVE_TIME } from '../driveTime/driveTimeValue';
import { useSetDriveTimeLocation } from '../driveTime/useSetDriveTimeLocation';
import { useGeolocation } from '../geolocation';
import { getPlaceLabel } from '../search/getPlaceLabel';
import { addRecentSearch } from '../search/searchConfigSlice';
import type { AutocompleteResult, SelectedResult } from '../search/types';
import { updateAppliedSearch } from '../search/updateAppliedSearch';
import { useSearchAround, useSearchNearMe } from '../search/useSearch';
import { locationUnavailable } from './locationUnavailable';
import { isNearMe, type PickedPlace } from './types';

type HandlePick = (pick: PickedPlace) => unknown;

interface Options {
  addRecent?: boolean;
  /** Takes the picks itself, and passes on those that it leaves to the standard way. */
  customBehaviorCb?(pick: PickedPlace, handle: HandlePick): unknown;
  /** Asks for the dates of the stay first. */
  showAvailabilityDates?: boolean;
}

/**
 * Gives nothing for other places, or for a state whose region is not in the table.
 */
const findState = ({ placeType, region }: AutocompleteResult) =>
  placeType === 'state' ? statesById[region ?? ''] : undefined;

/**
 * Only a campground becomes selected on the map. Its coordinates change from strings by name to
 * numbers with the longitude first: lat "38.5" and lon "-109.5" give [-109.5, 38.5].
 */
function getSelection({ type, id, coordinates }: AutocompleteResult): SelectedResult | undefined {
  if (type !== 'campground') return undefined;
  return {
    type: 'locationSearchResults',
    id: String(id),
    origin: 'autocomplete',
    coordinates: coordinates && [Number(coordinates.lon), Number(coordinates.lat)],
    locationType: type,
  };
}

/** Turns a picked place into a search on the map around. */
export function useSearchNavOnSelect({
  addRecent = true,
  customBehaviorCb,
  showAvailabilityDates = false,
}: Options = {}): HandlePick {
  const dispatch = useAppDispatch();
  const navigation = useSafeNavigation();
  const mapKey = useDisplayedMapKey();
  const { onResultSelected: setDriveTimeOrigin } = useSetDriveTimeLocation();
  const { requestGeolocation } = useGeolocation();
  const searchNearMe = useSearchNearMe();
  const searchAround = useSearchAround();

  const searchPlace = useCallback(
    (place: AutocompleteResult) => {
      // A known state is searched by region within its bounding box, not around a point. Utah
      // gives the region "UT" and the query "Utah".
      const state = findState(place);
      if (state) {
        const searchFilters = { region: state.id, drive_time: ANY_DRIVE_TIME };
        dispatch(
          updateAppliedSearch({ searchFilters, query: state.name, searchBounds: state.boundingBox }, mapKey),
        );
      } else if (place.coordinates) {
        // Reached by a state only if it is not in the table; its plain name is used then. A place
        // without coordinates starts no search.
        const query = place.placeType === 'state' ? place.name : getPlaceLabel(place);
        searchAround(place.coordinates, query, getSelection(place));
      }
    },
    [dispatch, mapKey, searchAround],
  );

  const handle = useCallback(
    async (pick: PickedPlace) => {
      const askForDates = () => navigation.navigate('SelectDateRange', { result: pick });
      // Runs for each pick handled here, before any dates are asked for or a position is known.
      setDriveTimeOrigin(pick, true);
      if (!isNearMe(pick)) {
        // Near me picks are never stored as recent, since this branch is for places alone.
        if (addRecent) dispatch(addRecentSearch(pick));
        if (showAvailabilityDates) askForDates();
        else searchPlace(pick);
        return;
      }
      // The position comes before the dates, so a failure shows the prompt and asks for no dates.
      try {
        const { position } = await requestGeolocation();
        if (showAvailabilityDates) askForDates();
        else searchNearMe(position);
      } catch {
        dispatch(showPrompt(locationUnavailable));
      }
    },
    [
      dispatch,
      navigation,
      addRecent,
      showAvailabilityDates,
      setDriveTimeOrigin,
      requestGeolocation,
      searchNearMe,
      searchPlace,
    ],
  );

  // With a custom callback, even the recent searches and the drive time origin stay untouched
  // unless it calls `handle`.
  return useCallback(
    (pick) => (customBehaviorCb ? customBehaviorCb(pick, handle) : handle(pick)),
    [customBehaviorCb, handle],
  );
}
