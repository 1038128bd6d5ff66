import type { Campground, DumpStation, WaterStation } from '@/store/models/resources';
import type { LocationModelType } from './locationTypeOptions';

export type LocationModel = Campground | WaterStation | DumpStation;

/** A place as the forms write it: what the wizard knows of it, with the fields of the details form over it. */
export interface LocationRecord {
  /** Absent for a new place that the server does not have yet. */
  id?: string;
  /** The name of a new place through all its saves. */
  clientId?: string;
  /** A place that waits, was saved as another type, and gives way to this one. */
  replaces?: { type: string; id: string };
  type?: LocationModelType;
  category?: string;
  detailedCategory?: string;
  name?: string;
  latitude?: number;
  longitude?: number;
  [field: string]: unknown;
}
