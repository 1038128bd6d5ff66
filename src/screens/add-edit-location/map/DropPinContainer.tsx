/*
 * Wraps the drop-pin screen in its map contexts, under the same map key that `storePinnedPoint`
 * writes the finished point to.
 */
import { MapContextProvider } from '@/map/contexts/MapContext';
import { SearchMapProvider } from '@/map/contexts/SearchMapContext';
import { DropPinScreen } from './DropPinScreen';
import { ADD_CAMPGROUND_MAP } from './storePinnedPoint';

export const DropPinContainer = () => (
  <SearchMapProvider mapKey={ADD_CAMPGROUND_MAP}>
    <MapContextProvider>
      <DropPinScreen />
    </MapContextProvider>
  </SearchMapProvider>
);
