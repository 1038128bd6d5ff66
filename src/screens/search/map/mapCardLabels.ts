import {
  BOOKING_METHOD_CONFIG,
  type BookingFacts,
  type BookingLabelVariant,
} from '../listingCard/bookingLabels';

const MAX_LABELS = 2;

export interface MapCardLabel {
  variant: BookingLabelVariant;
  facts: BookingFacts;
  allowTruncation?: boolean;
}

/** The labels that matter most to somebody who looks for a free site. */
export function getMapCardLabels(facts: BookingFacts): MapCardLabel[] {
  const { availabilityLabel, bookingMethod, eligibleForScanning, firstComeFirstServe } = facts;
  const labels: (MapCardLabel | false)[] = [
    Boolean(availabilityLabel) && { variant: 'availability', facts: { availabilityLabel } },
    Boolean(bookingMethod && Object.hasOwn(BOOKING_METHOD_CONFIG, bookingMethod)) && {
      variant: 'bookingMethod',
      facts: { bookingMethod },
    },
    eligibleForScanning === true && { variant: 'quarvelAlerts', facts: { eligibleForScanning } },
    firstComeFirstServe === true && { variant: 'fcfs', facts: { firstComeFirstServe } },
  ];
  const kept = labels.filter((label) => label !== false).slice(0, MAX_LABELS);
  const allowTruncation = kept.length === MAX_LABELS && availabilityLabel === 'unknown_availability';
  return kept.map((label) => (label.variant === 'availability' ? { ...label, allowTruncation } : label));
}
