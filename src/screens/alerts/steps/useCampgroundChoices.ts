import { useCallback, useEffect, useRef, useState } from 'react';
import type { MultiSelectOption } from '@/components/form/fields/FormMultiSelect';
import { getQuarvelAlertsCampgrounds } from '@/map/search/lookups';
import { showPrompt } from '@/navigation/prompt/promptSlice';
import { useAppDispatch } from '@/store/react';
import type { Coordinates } from '../wizard/CreateQuarvelAlertContext';

const nothingFound = {
  title: '',
  description: 'Sorry, we could not find any campgrounds at the selected location.',
  rightButtonConfig: { label: 'Close' },
};

/** Searches once, as the step opens, and again when asked to. Nothing until the search has ended. */
export function useCampgroundChoices(origin: Coordinates | undefined) {
  const dispatch = useAppDispatch();
  const [found, setFound] = useState<MultiSelectOption[] | 'failed'>();
  const firstOrigin = useRef(origin);
  const search = useCallback(async () => {
    if (!firstOrigin.current) {
      dispatch(showPrompt(nothingFound));
      return setFound([]);
    }
    setFound(undefined);
    const places = await dispatch(getQuarvelAlertsCampgrounds(firstOrigin.current));
    setFound(places?.map(({ locationId, name }) => ({ name: locationId, label: name })) ?? 'failed');
  }, [dispatch]);
  useEffect(() => void search(), [search]);
  return { found, search };
}

/** What the step starts with comes first, and only once. */
export const joinChoices = (first: MultiSelectOption[], found: MultiSelectOption[]) => [
  ...first,
  ...found.filter(({ name }) => !first.some((choice) => choice.name === name)),
];
