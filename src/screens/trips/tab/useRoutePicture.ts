import memoize from 'lodash/memoize';
import { useMemo } from 'react';
import { selectApiUrlOverride } from '@/store/devOverrides/devOverridesSelectors';
import type { Trip } from '@/store/models/resources';
import { useAppSelector } from '@/store/react';
import { previewImageURL } from '../helpers/previewImageURL';

/** Gives the address of a trip's picture: each is new, so a drawn picture keeps its own until the route changes. */
export function useRoutePicture(width: number, height: number) {
  const baseUrl = useAppSelector(selectApiUrlOverride);
  return useMemo(
    () =>
      memoize(
        ({ id, routingStatus }: Trip) => previewImageURL(id, routingStatus, { width, height }, baseUrl),
        ({ id, routingStatus, route }) => [id, routingStatus, route].join(),
      ),
    [width, height, baseUrl],
  );
}
