import range from 'lodash/range';
import type { IconKey } from '@/components/icon';

export interface LocationAttribute {
  /** The attribute of a place, and the field that writes it. */
  key: string;
  name: string;
  subLabel?: string;
  icon?: IconKey;
}

interface AccessType {
  key: 'accessDrive' | 'accessWalk' | 'accessHike' | 'accessBoat';
  label: string;
  subLabel: string;
  icon: IconKey;
  id: string;
}

export const campgroundAccessTypes: AccessType[] = [
  {
    key: 'accessDrive',
    label: 'Drive-In',
    subLabel: 'Park next to your site.',
    icon: 'driveIn',
    id: 'drive_in',
  },
  {
    key: 'accessWalk',
    label: 'Walk-In',
    subLabel: 'Park in a lot, walk to your site.',
    icon: 'walkIn',
    id: 'walk_in',
  },
  { key: 'accessHike', label: 'Hike-In', subLabel: 'Backcountry sites.', icon: 'hikeIn', id: 'hike_in' },
  {
    key: 'accessBoat',
    label: 'Boat-In',
    subLabel: 'Sites accessible by watercraft.',
    icon: 'boatIn',
    id: 'boat_in',
  },
];

/** A select hands back only filled values: "null" is stored as null. */
export const ageRequirements = [
  { name: 'Any', id: 'any', value: 'null' },
  { name: 'Over 21', id: '21', value: 21 },
  { name: 'Over 55', id: '55', value: 55 },
  { name: 'Over 65', id: '65', value: 65 },
];

export const vehicleLengthOptions: { value: 'any' | number; name: string; id: number }[] = [
  { value: 'any', name: 'Any', id: 0 },
  ...range(1, 10).map((id) => ({ value: id * 5, name: `${id * 5} ft`, id })),
];

export const recreationAmenities: LocationAttribute[] = [
  { key: 'basketballCourt', name: 'Basketball Court' },
  { key: 'beach', name: 'Beach' },
  { key: 'bikeRental', name: 'Bike Rental' },
  { key: 'boatRamp', name: 'Boat Ramp' },
  { key: 'boatRental', name: 'Boat Rental' },
  { key: 'dogRun', name: 'Dog Run' },
  { key: 'gameRoom', name: 'Game Room' },
  { key: 'gym', name: 'Gym' },
  { key: 'horseshoes', name: 'Horseshoes' },
  { key: 'hotTub', name: 'Hot Tub' },
  { key: 'miniGolf', name: 'Mini-Golf' },
  { key: 'pickleball', name: 'Pickleball' },
  { key: 'playground', name: 'Playground' },
  { key: 'swimmingPool', name: 'Swimming Pool' },
  { key: 'tennisCourt', name: 'Tennis Court' },
  { key: 'volleyballCourt', name: 'Volleyball Court' },
];

export const nearbyActivities: LocationAttribute[] = [
  { key: 'bikingTrails', name: 'Biking Trails' },
  { key: 'equestrianTrails', name: 'Equestrian Trails' },
  { key: 'fishing', name: 'Fishing' },
  { key: 'hikingTrails', name: 'Hiking Trails' },
  { key: 'kayaking', name: 'Kayaking' },
  { key: 'ohvArea', name: 'OHV Area' },
  { key: 'skiing', name: 'Skiing' },
  { key: 'swimming', name: 'Swimming' },
];

export const siteTypeAccommodations: LocationAttribute[] = [
  { key: 'accommodationRv', name: 'RV Sites', icon: 'rv' },
  { key: 'accommodationTent', name: 'Tent Sites', icon: 'tent' },
  { key: 'accommodationGroup', name: 'Group Sites', icon: 'group' },
  { key: 'accommodationHorse', name: 'Equestrian Sites', icon: 'horse' },
  { key: 'accommodationCabin', name: 'Cabins', icon: 'cabin' },
];
