export type BenefitType =
  'free_camping' | 'quarvel_alerts' | 'drive_time' | 'map_layers' | 'bookings' | 'trips';

export interface Benefit {
  sectionHeader: string;
  type: BenefitType;
  /** Missing where the user's own data takes its place, as do the picture and the button. */
  description?: string;
  cardImage?: string;
}

export const ORVO_BENEFIT_CARDS: Benefit[] = [
  {
    sectionHeader: 'Free Camping Locations',
    type: 'free_camping',
    description: '5,000 All Drive-In Accessible Free Camping Locations',
    cardImage: 'benefits_free_camping',
  },
  { sectionHeader: 'My Quarvel Alerts', type: 'quarvel_alerts' },
  {
    sectionHeader: 'Drive Time',
    type: 'drive_time',
    description: 'Recommended Camping within a Specific Drive Time',
    cardImage: 'benefits_drive_time',
  },
  {
    sectionHeader: 'My Maps',
    type: 'map_layers',
    description: 'Find Camping with BLM, USFS and Cell Service Maps',
    cardImage: 'benefits_map_layers',
  },
  {
    sectionHeader: 'Bookings',
    type: 'bookings',
    description: 'No Extra Booking Fees When You Book on The Quarvel',
    cardImage: 'benefits_bookings',
  },
  { sectionHeader: 'My Trips', type: 'trips' },
];

export const ORVO_BENEFIT_SIMPLIFIED_CARDS: Benefit[] = [
  {
    sectionHeader: 'Free Camping Collection',
    type: 'free_camping',
    description: '10,000 staff-verified locations and state-specific permit information.',
  },
  { sectionHeader: 'Trip Planner', type: 'trips' },
  { sectionHeader: 'Quarvel Alerts', type: 'quarvel_alerts' },
  {
    sectionHeader: 'Bookings',
    type: 'bookings',
    description: 'No extra booking fees when you make a reservation on The Quarvel.',
  },
];

/** The label of a card's button. */
export const ctaLabels: Partial<Record<BenefitType, string>> = {
  free_camping: 'View Free Camping',
  drive_time: 'View Drive Time Maps',
  map_layers: 'Open Map Layers',
  bookings: 'Find and Book like a ORVO',
};

const testIDs: Record<BenefitType, string> = {
  free_camping: 'orvo_benefits_free_camping_locations',
  drive_time: 'orvo_benefits_drive_time',
  map_layers: 'orvo_benefits_map_layers',
  quarvel_alerts: 'orvo_benefits_quarvel_alerts_learn_more',
  bookings: 'orvo_benefits_bookings',
  trips: 'orvo_benefits_trips',
};

export const getBenefitTestID = (type: BenefitType) => `navigate_to_${testIDs[type]}`;

/** Reports are built on these names. */
export const getBenefitEventID = (type: BenefitType) =>
  type === 'trips' ? 'discounts_learn_more' : `profile_${type.replace('_', '')}_open`;
