import type { WaypointSource } from '@/actions/write/buildWaypointFromSource';
import type { IconKey } from '@/components/icon/fontIcons';
import type { Trip, Vehicle } from '@/store/models/resources';
import type { JoinedWaypoint } from '@/store/models/selectors/joined';
import type { Stop } from '@/store/models/selectors/sorts';

/** A stop of a saved trip, with its subject and number. */
export type TripStop = Stop<JoinedWaypoint>;

/** A stop that is saved already, or a place, campground or address that is to become one. */
export type TripPlace = TripStop | WaypointSource;

/** Text fields hold numbers as they were typed. */
type Typed<T> = {
  [Name in keyof T]?: T[Name] extends number | null | undefined ? number | string | null : T[Name];
};

/** Drive time in hours. */
export type TripAttributes = Typed<Omit<Trip, 'constraints'>> & { constraints?: string[] | string | null };
/** `saveVehicle`: remember it for the next trip. */
export type VehicleAttributes = Typed<Vehicle> & { saveVehicle?: boolean };

/** A whole trip as the wizard and the trip settings edit it. */
export interface TripValues {
  trip: TripAttributes;
  vehicle?: VehicleAttributes;
  waypoint: { start?: TripPlace | null; destination?: TripPlace | null };
  /** In travel order. Places that were not chosen yet are empty. */
  waypoints: (TripPlace | null | undefined)[];
}

/** The changes of a saved trip, and the stops that it had when the user began. */
export interface TripEdit extends TripValues {
  formerStops: TripStop[];
}

/** The trip in the making. Once it is built, it has an id. */
export interface WizardValues extends TripValues {
  isBuilding?: boolean;
}

export type WizardUpdate = { [Name in keyof WizardValues]?: Partial<WizardValues[Name]> };

export const isSavedStop = (place: TripPlace | null | undefined): place is TripStop =>
  place?.type === 'waypoints';

/** A row of an options menu. */
export interface MenuOption {
  icon: IconKey;
  title: string;
  subtitle: string;
  action: () => void;
}
