/*
 * Turns typed text into places through a debounced request. `search` marks its params as the
 * newest, and an answer is accepted only while that mark still stands.
 */
import debounce from 'lodash/debounce';
import isEqual from 'lodash/isEqual';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { useHasChanged } from '@/components/hooks';
import { selectIsOffline } from '@/store/network/networkSelectors';
import { useAppDispatch, useAppSelector } from '@/store/react';
import { camelKeys } from '@/utils/keyCase';
import { getAutocompleteResults } from '../search/lookups';
import type { AutocompleteResult } from '../search/types';
import type { AutocompleteEndpoint } from './types';

type Params = Record<string, unknown>;

const TYPING_PAUSE_MS = 500;
const NO_MATCH = 'No places match your search.';
const FAILED = 'Places could not be loaded.';

/**
 * Keeps the former object while the content is equal. A new one would rebuild `request` and cancel
 * the search that is waiting.
 */
function useStableParams(params?: Params) {
  const stable = useRef(params);
  if (!isEqual(stable.current, params)) stable.current = params;
  return stable.current;
}

/** Answers typed text with places. Asks once the typing pauses, and shows only what was last asked for. */
export function useAutocomplete(endpoint?: AutocompleteEndpoint, extraParams?: Params) {
  const dispatch = useAppDispatch();
  const [results, setResults] = useState<AutocompleteResult[]>([]);
  const [notice, setNotice] = useState<string>();
  const [isLoading, setIsLoading] = useState(false);
  // Compared by identity, so two searches for the same text still count as different.
  const newest = useRef<Params>(undefined);
  const extra = useStableParams(extraParams);

  const request = useMemo(
    () =>
      debounce(async (params: Params) => {
        const rows = await dispatch(getAutocompleteResults({ ...params, ...extra }, endpoint));
        if (newest.current !== params) return;
        setResults(camelKeys<AutocompleteResult[]>(rows ?? []));
        // No rows at all means a failure, an empty list means no match, and an empty query gives
        // no notice.
        setNotice(params.q && !rows?.length ? (rows ? NO_MATCH : FAILED) : undefined);
        setIsLoading(false);
      }, TYPING_PAUSE_MS),
    [dispatch, endpoint, extra],
  );
  // Drops the waiting request and disowns one already sent when the endpoint or params change, or
  // on unmount. Loading ends here because the disowned answer will not end it.
  useEffect(
    () => () => {
      request.cancel();
      newest.current = undefined;
      setIsLoading(false);
    },
    [request],
  );

  const search = useCallback(
    (params: Params) => {
      newest.current = params;
      setIsLoading(true);
      request(params);
    },
    [request],
  );

  const isOffline = useAppSelector(selectIsOffline);
  const isBackOnline = useHasChanged(isOffline) && !isOffline;
  useEffect(() => {
    // Only a failure is repeated, with the last params asked for.
    if (isBackOnline && notice === FAILED && newest.current) search(newest.current);
  }, [isBackOnline, notice, search]);
  return [search, results, isLoading, notice] as const;
}
