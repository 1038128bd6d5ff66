/*
 * Declares the amenities a place can have and derives from them one list for each kind of place.
 * Location modes are first mapped to broader groups, then each amenity is kept for the modes whose
 * group it names. The results are offered both as tables keyed by mode and as single named lists.
 * All of this is computed once, when the module loads.
 */
import mapValues from 'lodash/mapValues';
import type { IconKey } from '@/components/icon';
import type { LocationMode } from '../locationTypeOptions';

/**
 * Coarser than LocationMode: 'public', 'private' and 'rv_park' all fall under 'established', and
 * 'overnight_parking' is called 'parking' here.
 */
export type LocationGroup = 'established' | 'dispersed' | 'parking' | 'dump' | 'water';

export interface LocationAmenity {
  /**
   * The label for the user. Code refers to an amenity by its key, so this can be reworded without
   * touching data.
   */
  name: string;
  /** The attribute of a place that tells whether it has it. */
  key: string;
  icon: IconKey;
  /** The kinds of places that can have it. */
  locationTypes: LocationGroup[];
  /**
   * A further explanation, for a name that does not say enough by itself.
   */
  subLabel?: string;
}

const established: LocationGroup[] = ['established'];
/**
 * Everything except dispersed camping. Several amenities share this one array, so changing it in
 * place would change them all.
 */
const stops: LocationGroup[] = ['established', 'parking', 'dump', 'water'];
const everywhere: LocationGroup[] = ['established', 'dispersed', 'parking', 'dump', 'water'];

/**
 * The order here is the order in each derived list, since filtering preserves it.
 */
export const locationAmenities: LocationAmenity[] = [
  { name: 'Threaded Faucets', key: 'threaded', icon: 'waterHookups', locationTypes: ['water'] },
  { name: 'Un-threaded Faucets', key: 'nonThreaded', icon: 'waterHookups', locationTypes: ['water'] },
  { name: 'ADA Accessible', key: 'adaAccess', icon: 'adaAccess', locationTypes: stops },
  { name: 'Alcohol Allowed', key: 'alcoholAllowed', icon: 'alcoholAllowed', locationTypes: established },
  { name: 'Drinking Water', key: 'drinkingWater', icon: 'drinkingWater', locationTypes: everywhere },
  { name: 'Rinsing Water', key: 'rinsingWater', icon: 'waterHookups', locationTypes: ['dump'] },
  {
    name: 'Fires Allowed',
    key: 'firesAllowed',
    icon: 'firesAllowed',
    locationTypes: ['established', 'dispersed', 'parking'],
  },
  { name: 'Firewood Available', key: 'firewood', icon: 'firewood', locationTypes: stops },
  { name: 'Horse Corral', key: 'horseCorral', icon: 'horse', locationTypes: established },
  { name: 'General Store', key: 'market', icon: 'market', locationTypes: stops },
  { name: 'Laundry', key: 'laundry', icon: 'laundry', locationTypes: stops },
  {
    name: 'Pets Allowed',
    key: 'petsAllowed',
    icon: 'petsAllowed',
    locationTypes: ['established', 'parking'],
  },
  { name: 'Picnic Tables', key: 'picnicTable', icon: 'picnicTable', locationTypes: everywhere },
  { name: 'Showers', key: 'showers', icon: 'showers', locationTypes: stops },
  { name: 'Toilets', key: 'toilets', icon: 'toilets', locationTypes: everywhere },
  { name: 'Trash', key: 'trash', icon: 'trash', locationTypes: everywhere },
  { name: 'Wifi', key: 'wifi', icon: 'wifi', locationTypes: stops },
];

/**
 * Kept apart from the general amenities because the details form shows them in a section of their
 * own. Only the last entry applies to dispersed places, so their list has a single item.
 */
export const vehicleAmenities: LocationAmenity[] = [
  {
    name: '30 Amp Hookups',
    key: 'thirtyAmpHookups',
    icon: 'ampAvailableThirty',
    locationTypes: established,
  },
  {
    name: '50 Amp Hookups',
    key: 'fiftyAmpHookups',
    icon: 'ampAvailableFifty',
    locationTypes: established,
  },
  { name: 'Electrical Hookups', key: 'electricHookups', icon: 'electricHookups', locationTypes: established },
  { name: 'Generators Allowed', key: 'generatorsAllowed', icon: 'generator', locationTypes: established },
  { name: 'Propane Fill', key: 'propaneFill', icon: 'propane', locationTypes: stops },
  {
    name: 'Pull Through Sites',
    key: 'drivewayPullThrough',
    icon: 'drivewayPullThrough',
    locationTypes: stops,
  },
  { name: 'RV Storage', key: 'rvStorage', icon: 'rv', locationTypes: established },
  { name: 'Sanitary Dump', key: 'sanitaryDump', icon: 'sanitaryDump', locationTypes: established },
  { name: 'Sewer Hookups', key: 'sewerHookups', icon: 'sewerHookups', locationTypes: established },
  { name: 'Water Hookups', key: 'waterHookups', icon: 'waterHookups', locationTypes: established },
  {
    name: 'Big Rig Friendly',
    key: 'bigRigFriendly',
    icon: 'bigRigAvailable',
    subLabel: 'Can accommodate RVs over 40 feet long.',
    locationTypes: everywhere,
  },
];

/**
 * The Record type demands an entry for each mode, so a new LocationMode does not compile until it
 * is given a group.
 */
const groups: Record<LocationMode, LocationGroup> = {
  public: 'established',
  private: 'established',
  rv_park: 'established',
  dispersed: 'dispersed',
  overnight_parking: 'parking',
  dump: 'dump',
  water: 'water',
};

/**
 * Keeps the modes as keys and replaces each group by the amenities that name it. 'rv_park' becomes
 * 'established' and then, for the general list, 14 of its 17 entries: the two kinds of faucets and
 * the rinsing water drop out. Modes of one group get separate arrays with equal content.
 */
const byLocationType = (amenities: LocationAmenity[]) =>
  mapValues(groups, (group) => amenities.filter(({ locationTypes }) => locationTypes.includes(group)));

export const amenitiesByLocationType = byLocationType(locationAmenities);
/**
 * For 'water' this gives three entries: propane fill, pull through sites and big rig friendly.
 */
export const vehicleAmenitiesByLocationType = byLocationType(vehicleAmenities);

/**
 * 'public' stands for all established places here, as 'private' and 'rv_park' have the same
 * content. That holds only while the three share a group.
 */
export const {
  public: establishedCampingAmenities,
  dispersed: dispersedCampingAmenities,
  overnight_parking: overnightParkingAmenities,
  dump: dumpStationAmenities,
  water: waterStationAmenities,
} = amenitiesByLocationType;

/**
 * The same choice of modes for the vehicle lists. The names are bound to the arrays in the table,
 * not to copies of them.
 */
export const {
  public: establishedCampingVehicleAmenities,
  dispersed: dispersedCampingVehicleAmenities,
  overnight_parking: overnightParkingVehicleAmenities,
  dump: dumpStationVehicleAmenities,
  water: waterStationVehicleAmenities,
} = vehicleAmenitiesByLocationType;

/** Amenities that are a number. "@" stands for the number, or for each option that the number covers. */
export const mappedAmenityValues: { key: IconKey; formattedLabel: string; options?: number[] }[] = [
  { key: 'electricAmperage', formattedLabel: '@ Amp Hookups', options: [30, 50] },
  { key: 'maxVehicleLengthFt', formattedLabel: 'Max Length: @ ft.' },
];
