import { useCallback, useRef, useState } from 'react';
import { useGuardedCallback } from '@/components';
import { isBboxInsideBbox } from '@/map/geo/bounds';
import type { Bounds } from '@/map/geo/types';
import { getCampgroundGeoJSON, noPins, type PinCollection } from '@/map/search/getCampgroundGeoJSON';
import { useAppDispatch } from '@/store/react';

function mergePins(known: PinCollection, added: PinCollection): PinCollection {
  const ids = new Set(known.features.map(({ properties }) => properties.id));
  const features = added.features.filter(({ properties }) => !ids.has(properties.id));
  return features.length ? { ...known, features: [...known.features, ...features] } : known;
}

/** The campgrounds of all that was in view. */
export function useAreaPins() {
  const dispatch = useAppDispatch();
  const [geoJson, setGeoJson] = useState(noPins);
  const lastLoaded = useRef<Bounds>(undefined);

  const load = useGuardedCallback(
    async ([[east, north], [west, south]]: Bounds) => {
      const bbox = [west, south, east, north].join(',');
      const pins = await dispatch(getCampgroundGeoJSON({ bbox }, 'distance'));
      if (pins?.features.length) setGeoJson((known) => mergePins(known, pins));
    },
    [dispatch],
  );

  /** Loads only what lies outside the last loaded box. */
  const loadAround = useCallback(
    (box: Bounds) => {
      if (isBboxInsideBbox(box, lastLoaded.current)) return;
      lastLoaded.current = box;
      load(box);
    },
    [load],
  );
  return { geoJson, load, loadAround };
}
