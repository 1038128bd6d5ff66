import type { RootState } from '@/store/types';
import type { MapState } from './mapSlice';

const noMapState: MapState = {};

export const makeSelectMapState = (mapKey: string) => (state: RootState) => state.map?.[mapKey] ?? noMapState;
