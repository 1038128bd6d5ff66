import { type ListedPlace, type PlaceSource, toListedPlace } from '@/map/search/listedPlace';
import type { SelectedResult } from '@/map/search/types';

/** A record of the trip itself, as the carousel takes it. */
export type TripResult<Model> = ListedPlace & { record: Model };

const ownTypes = ['waypoints', 'fuelStations'];

/** Stops, stations and campgrounds may have the same id: the type takes the place of the kind of place. */
export const toTripResult = <Model extends PlaceSource & { type: string }>(
  record: Model,
): TripResult<Model> => ({ ...toListedPlace(record), locationType: record.type, record });

export const toTripSelection = (selection: SelectedResult): SelectedResult =>
  ownTypes.includes(selection.type) ? { ...selection, locationType: selection.type } : selection;
