import type { Values } from '../types';
import type { nightsFrom } from './placeFacts';
import type { Scenery } from './towns';

type Nights = ReturnType<typeof nightsFrom>;

export interface Sample {
  id: string;
  /** Its slug is made of it. */
  name: string;
  kind: string;
  /** The public land that it belongs to. */
  area?: [name: string, category: string];
  /** Miles and direction from Bend. */
  at: [miles: number, bearing: number];
  reviews: number;
  /** Another landscape than the river at Bend. */
  scenery?: Scenery;
  isPictured?: false;
  facts?: Values;
  /** Which nights are full. */
  isFull?: (night: Nights[number]) => boolean;
}

const notBookable = { bookable: false, bookingMethod: null, partner: null };
const reservable = { ...notBookable, eligibleForAvailability: true, firstComeFirstServe: false };

/** Places near Bend that together show every part of a place's page. backend/README.md tells what each is for. */
export const samples: Sample[] = [
  {
    id: '901',
    name: 'Juniper Bend Camp',
    kind: 'private',
    at: [4, 20],
    reviews: 9,
    scenery: 'desert',
    facts: {
      bookable: true,
      bookingMethod: 'instant',
      partner: 'premium',
      claimed: false,
      reservationUrl: null,
    },
  },
  {
    id: '902',
    name: 'Silver Lantern Retreat',
    kind: 'private',
    at: [9, 300],
    reviews: 5,
    facts: {
      bookable: true,
      bookingMethod: 'request',
      partner: 'standard',
      claimed: true,
      generalLocation: true,
      phoneNumber: '5415550161',
      reservationPhoneNumber: '800-555-0162',
      email: 'stay@silver-lantern-retreat.example.com',
      reservationUrl: 'https://silver-lantern-retreat.example.com/book',
    },
  },
  {
    id: '903',
    name: 'High Desert RV Ranch',
    kind: 'rv_park',
    at: [7, 75],
    reviews: 13,
    scenery: 'desert',
    facts: { ...notBookable, operatorId: '45', electricAmperage: 50, maxVehicleLengthFt: 45 },
  },
  {
    id: '904',
    name: 'Pumice Flat Campground',
    kind: 'public',
    area: ['Deschutes National Forest', 'national_forest'],
    at: [16, 230],
    reviews: 12,
    scenery: 'forest',
    facts: {
      ...notBookable,
      eligibleForAvailability: false,
      eligibleForScanning: false,
      blockedDates: null,
      firstComeFirstServe: true,
      reservationInfo: 'First come, first served. **No reservations.**',
      reservationUrl: null,
      free: true,
      priceLow: '0.00',
      priceHigh: '0.00',
      permitRequired: false,
    },
  },
  {
    id: '905',
    name: 'Snowbank Meadow Campground',
    kind: 'public',
    area: ['Deschutes National Forest', 'national_forest'],
    at: [22, 250],
    reviews: 6,
    scenery: 'mountain',
    facts: { ...reservable, eligibleForScanning: true, seasonStart: '--06-15', seasonEnd: '--10-01' },
    isFull: () => false,
  },
  {
    id: '906',
    name: 'Three Pines State Park',
    kind: 'public',
    area: ['Three Pines State Park', 'state_park'],
    at: [6, 330],
    reviews: 30,
    facts: { ...reservable, eligibleForScanning: false, reservationUrl: 'https://reservations.example.com/' },
    isFull: ({ weekend }) => weekend,
  },
  {
    id: '907',
    name: 'Kettle Rim Campground',
    kind: 'public',
    area: ['Crater Lake National Park', 'national_park'],
    at: [80, 208],
    reviews: 25,
    scenery: 'mountain',
    facts: { ...reservable, eligibleForScanning: true, reservationUrl: 'https://www.recreation.gov/' },
    isFull: () => true,
  },
  {
    id: '908',
    name: 'Otter Lake Campground',
    kind: 'public',
    area: ['Deschutes National Forest', 'national_forest'],
    at: [19, 215],
    reviews: 300,
    scenery: 'lake',
    facts: {
      ...reservable,
      eligibleForScanning: true,
      reservationUrl: 'https://www.recreation.gov/',
      accommodationTypes: ['tent', 'rv', 'cabin', 'group'],
    },
    isFull: ({ weekend }) => weekend,
  },
  {
    id: '909',
    name: 'Ghost Pine Dispersed Camping',
    kind: 'dispersed',
    area: ['Deschutes National Forest', 'national_forest'],
    at: [12, 190],
    reviews: 4,
    scenery: 'forest',
    facts: { permitRequired: true },
  },
  {
    id: '910',
    name: 'Sagebrush Corner Campground',
    kind: 'public',
    at: [14, 100],
    reviews: 0,
    scenery: 'desert',
    isPictured: false,
    facts: {
      ...notBookable,
      address: null,
      directions: null,
      description: null,
      feeInfo: null,
      reservationInfo: null,
      reservationUrl: null,
      phoneNumber: null,
      website: null,
      priceLow: null,
      priceHigh: null,
      free: false,
      eligibleForAvailability: false,
      eligibleForScanning: false,
      blockedDates: null,
      firstComeFirstServe: false,
      accessTypes: [],
      accessDrive: null,
      accessWalk: null,
      accessHike: null,
      accommodationTypes: [],
      accommodationRv: null,
      accommodationTent: null,
      maxVehicleLengthFt: null,
      electricAmperage: null,
      permitRequired: null,
    },
  },
  { id: '911', name: 'Cascade Gateway Rest Area', kind: 'overnight_parking', at: [3, 160], reviews: 3 },
  {
    id: '912',
    name: 'Mill Quarter Water Station',
    kind: 'water',
    at: [1, 260],
    reviews: 0,
    facts: { free: false, priceLow: '2.00', priceHigh: '5.50', phoneNumber: '5415550163' },
  },
  {
    id: '913',
    name: 'Empire Avenue Dump Station',
    kind: 'dump',
    at: [3, 10],
    reviews: 0,
    facts: {
      free: false,
      registeredPrice: '10.00',
      unregisteredPrice: '15.00',
      drinkingWater: true,
      rinsingWater: true,
      toilets: true,
      trash: true,
      propaneFill: true,
      drivewayPullThrough: true,
      maxVehicleLengthFt: 40,
    },
  },
];
