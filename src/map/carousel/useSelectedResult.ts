import { useMemo } from 'react';
import { isSamePlace, type ListedPlace } from '../search/listedPlace';
import type { SelectedResult } from '../search/types';

/** The selected one of the places. */
export const useSelectedResult = (results?: ListedPlace[] | null, selection?: SelectedResult | null) =>
  useMemo(
    () => (selection ? results?.find((place) => isSamePlace(place, selection)) : undefined),
    [results, selection],
  );
