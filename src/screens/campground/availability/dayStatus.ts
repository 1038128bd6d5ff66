import type { ColorToken } from '@/components';
import type { PlaceDetails } from '../details/useCampground';

export type DayStatus = 'disabled' | 'default' | 'available' | 'unavailable' | 'scannable';

interface Day {
  dateString?: string;
  /** "disabled" for a day that the calendar does not offer. */
  datePickerState?: string;
  campground?: PlaceDetails | null;
}

/** What is known about the night of a day. */
export function dayStatus({ dateString, datePickerState, campground }: Day): DayStatus {
  if (datePickerState === 'disabled' || !dateString) return 'disabled';
  const { blockedDates, availabilityHorizonEndDate, eligibleForScanning, eligibleForAvailability } =
    campground ?? {};
  if (blockedDates?.includes(dateString)) return eligibleForScanning ? 'scannable' : 'unavailable';
  if (availabilityHorizonEndDate && dateString < availabilityHorizonEndDate) return 'available';
  return eligibleForAvailability ? 'default' : 'disabled';
}

export const dayTextColors: Record<DayStatus, ColorToken> = {
  default: '$colors-baseBrown',
  available: '$colors-interactionPrimary',
  unavailable: '$colors-baseGrayLight',
  scannable: '$colors-accentsGasStationRed',
  disabled: '$colors-baseGrayLight',
};

export const dayBackgroundColors: Record<DayStatus, ColorToken> = {
  default: '$colors-baseWhite',
  available: '$colors-successGreen',
  unavailable: '$colors-disabledWhiteOverlay',
  scannable: '$colors-interactionErrorRedBG',
  disabled: '$colors-disabledWhiteOverlay',
};
