import type { Campground, DumpStation, WaterStation } from '@/store/models/resources';
import type { LocationModelType } from './locationTypeOptions';

export type LocationModel = Campground | WaterStation | DumpStation;

/** A place as the forms write it: what the wizard knows of it, with the fields of the details form over it. */
export interface LocationRecord {
  /** Absent for a new place that the server does not have yet. */
  id?: string;
  /** The name of a new place through all its saves. */
  clientId?: string;
  /** How it waits, while a failed save or another kind that was chosen for it leaves it unfinished. */
  savedAs?: { type: string; id: string };
  type?: LocationModelType;
  category?: string;
  detailedCategory?: string;
  name?: string;
  latitude?: number;
  longitude?: number;
  [field: string]: unknown;
}
