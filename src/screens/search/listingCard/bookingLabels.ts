import type { ColorToken, IconKey } from '@/components';

interface LabelConfig {
  label: string;
  /** For narrow places. */
  labelTruncated?: string;
  icon?: IconKey;
  iconColor?: ColorToken;
  textColor: ColorToken;
  backgroundColor: ColorToken;
  borderColor: ColorToken;
}

const white = '$colors-baseWhite';
const primary = '$colors-interactionPrimary';
const active = '$colors-interactionActive';
const terracotta = '$colors-baseTerracotta';

export const AVAILABILITY_CONFIG: Record<string, LabelConfig> = {
  available: { label: 'Available', textColor: white, backgroundColor: primary, borderColor: primary },
  unavailable: {
    label: 'Fully Booked',
    textColor: '$colors-strongRed',
    backgroundColor: '$colors-interactionErrorRedBG',
    borderColor: '$colors-strongRed',
  },
  unknown_availability: {
    label: 'Unknown Availability - Check Website',
    labelTruncated: 'Unknown Availability',
    textColor: '$colors-baseGray',
    backgroundColor: '$colors-baseTint',
    borderColor: '$colors-baseGray',
  },
};

export const FCFS_CONFIG: LabelConfig = {
  label: 'First Come First Served',
  textColor: primary,
  backgroundColor: '$colors-successGreen',
  borderColor: '$colors-interactionPrimaryBorder',
};

export const QUARVEL_ALERTS_CONFIG: LabelConfig = {
  label: 'Quarvel Alerts',
  icon: 'alertBell',
  iconColor: white,
  textColor: white,
  backgroundColor: active,
  borderColor: active,
};

const bookable = { textColor: white, backgroundColor: terracotta, borderColor: terracotta } as const;

export const BOOKING_METHOD_CONFIG: Record<string, LabelConfig> = {
  instant: { label: 'Instant Book', icon: 'instantBook', iconColor: white, ...bookable },
  request: { label: 'Request to Book', ...bookable },
};

export interface BookingFacts {
  availabilityLabel?: string | null;
  firstComeFirstServe?: boolean;
  bookingMethod?: string | null;
  eligibleForScanning?: boolean;
}

export type BookingLabelVariant = 'availability' | 'fcfs' | 'bookingMethod' | 'quarvelAlerts';

const lookUp = (table: Record<string, LabelConfig>, key?: string | null) =>
  key && Object.hasOwn(table, key) ? table[key] : undefined;

export function getBookingLabel(variant: BookingLabelVariant, facts: BookingFacts): LabelConfig | undefined {
  switch (variant) {
    case 'availability':
      return lookUp(AVAILABILITY_CONFIG, facts.availabilityLabel);
    case 'bookingMethod':
      return lookUp(BOOKING_METHOD_CONFIG, facts.bookingMethod);
    case 'fcfs':
      return facts.firstComeFirstServe ? FCFS_CONFIG : undefined;
    case 'quarvelAlerts':
      return facts.eligibleForScanning ? QUARVEL_ALERTS_CONFIG : undefined;
  }
}
