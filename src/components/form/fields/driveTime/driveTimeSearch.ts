import type { AppThunk } from '@/store/types';

export interface DriveTimeOrigin {
  origin?: { longitude: number; latitude: number };
  originName?: string;
  originID?: string | number;
  originType?: string;
}

export interface StartPointChoice {
  setDriveTimeLocation(): unknown;
  hasDriveTimeLocation: boolean;
  /** The device's position is known. */
  hasCurrentLocation: boolean;
  coords?: { longitude: number; latitude: number };
}

export interface DriveTimeSearch {
  /** The duration of a filter value; "any" for none. */
  extractDriveTimeDuration(value?: unknown): string;
  /** The start point of the current map's search. */
  useDriveTimeState(): DriveTimeOrigin;
  useSetDriveTimeLocation(): StartPointChoice;
  updateDriveTimeLocation(origin: DriveTimeOrigin): AppThunk<unknown>;
}

/** The start point belongs to the map above; its search hands itself in at start-up. */
export const driveTimeSearch: DriveTimeSearch = {
  extractDriveTimeDuration: () => 'any',
  useDriveTimeState: () => ({}),
  useSetDriveTimeLocation: () => ({
    setDriveTimeLocation: () => undefined,
    hasDriveTimeLocation: false,
    hasCurrentLocation: false,
  }),
  updateDriveTimeLocation: () => () => undefined,
};

export function registerDriveTimeSearch(search: DriveTimeSearch) {
  Object.assign(driveTimeSearch, search);
}
