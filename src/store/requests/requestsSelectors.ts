import { createSelector } from 'reselect';
import type { RootState } from '@/store/rootReducer';
import { selectFormSubmitUrl } from '@/store/ui/uiSelectors';
import { getFetchState } from './fetchState';
import type { RequestMethod, RequestRecords, RequestStatus } from './types';

export const selectRequests = (state: RootState) => state.requests;
export const selectGETRequests = (state: RootState) => state.requests.GET;
export const selectPOSTRequests = (state: RootState) => state.requests.POST;
export const selectPATCHRequests = (state: RootState) => state.requests.PATCH;
export const selectDELETERequests = (state: RootState) => state.requests.DELETE;
export const selectPUTRequests = (state: RootState) => state.requests.PUT;

export const selectIsLoadingCampgroundSearchResults = (state: RootState) =>
  state.requests.GET['locations/search-results']?.state === 'inFlight';

/** The status of the request that the open form names, such as POST-users. */
export const selectRequestForFormSubmitUrl = createSelector(
  [selectRequests, selectFormSubmitUrl],
  (requests, submitUrl): RequestStatus | null => {
    const hyphen = submitUrl?.indexOf('-') ?? -1;
    if (!submitUrl || hyphen < 0) return null;
    const method = submitUrl.slice(0, hyphen) as RequestMethod;
    return requests[method]?.[submitUrl.slice(hyphen + 1)] ?? null;
  },
);

const makeSelectIsLoadingChildren = (childName: string) => (id?: string | null) =>
  createSelector(
    [selectGETRequests],
    (records: RequestRecords) =>
      Boolean(id) &&
      Object.values(records).some(
        (record) =>
          record?.state === 'inFlight' && record.url.includes(String(id)) && record.url.includes(childName),
      ),
  );

export const makeSelectIsLoadingReviewsForResource = makeSelectIsLoadingChildren('reviews');
export const makeSelectIsLoadingMediaItemsForResource = makeSelectIsLoadingChildren('media-items');

export const makeSelectIsLoadingLocation = (id?: string | null) => {
  const prefixes = ['campgrounds/', 'water-stations/', 'dump-stations/'].map((path) => path + id);
  return createSelector([selectGETRequests], (records: RequestRecords) => {
    const key = Object.keys(records).find(
      (url) => records[url] && prefixes.some((prefix) => url.startsWith(prefix)),
    );
    return key !== undefined && records[key]?.state === 'inFlight';
  });
};

/** How the request for an address stands, whatever its page. */
export const makeSelectFetchState = (request: string | undefined) =>
  createSelector([selectGETRequests], (records) =>
    request === undefined ? 'unasked' : getFetchState(records, request),
  );
