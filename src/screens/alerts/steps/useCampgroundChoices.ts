import { useEffect, useRef, useState } from 'react';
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

/** Searches once, as the step opens. Nothing until the search has ended. */
export function useCampgroundChoices(origin: Coordinates | undefined) {
  const dispatch = useAppDispatch();
  const [found, setFound] = useState<MultiSelectOption[]>();
  const firstOrigin = useRef(origin);
  useEffect(() => {
    const search = async () => {
      if (!firstOrigin.current) {
        dispatch(showPrompt(nothingFound));
        return setFound([]);
      }
      const places = await dispatch(getQuarvelAlertsCampgrounds(firstOrigin.current));
      setFound((places ?? []).map(({ locationId, name }) => ({ name: locationId, label: name })));
    };
    void search();
  }, [dispatch]);
  return found;
}

/** What the step starts with comes first, and only once. */
export const joinChoices = (first: MultiSelectOption[], found: MultiSelectOption[]) => [
  ...first,
  ...found.filter(({ name }) => !first.some((choice) => choice.name === name)),
];
