import omit from 'lodash/omit';
import type { FormValues } from '@/components/form/types';
import { normalizeInternationallyFormattedUSNumber } from '@/services/phoneNumbers';
import { getMonthDay } from '../details/season';
import type { LocationModel } from '../LocationRecord';

/** What the form writes itself, and what is no attribute of the place. */
const left = ['seasonStart', 'seasonEnd', 'lastEdited', 'lastFetchedAt', 'coordinates', 'changeset'];

const toPrice = (price: unknown) => (price === '0.00' ? '' : price);
const toPhoneNumber = (number: unknown) =>
  // Without a number there is nothing wrong to report.
  number && normalizeInternationallyFormattedUSNumber(number, true);
const toAnswer = (isYes: boolean) => (isYes ? 'Yes' : 'No');

const conversions: Record<string, (value: unknown) => unknown> = {
  priceLow: toPrice,
  priceHigh: toPrice,
  unregisteredPrice: toPrice,
  registeredPrice: toPrice,
  phoneNumber: toPhoneNumber,
  reservationPhoneNumber: toPhoneNumber,
};

/** A stored place as the details form shows it. */
export function toFormValues(location: LocationModel): FormValues {
  const stored: FormValues = location;
  const attributes = Object.entries(omit(stored, left)).map(([key, value]) => [
    key,
    conversions[key]?.(value) ?? value,
  ]);
  const [seasonStartMonth, seasonStartDay] = getMonthDay(location.seasonStart);
  const [seasonEndMonth, seasonEndDay] = getMonthDay(location.seasonEnd);
  return {
    ...Object.fromEntries(attributes),
    seasonStartMonth,
    seasonStartDay,
    seasonEndMonth,
    seasonEndDay,
    hasLocationFeatures: toAnswer(Boolean(stored.river || stored.lake || stored.ocean)),
    hasReservationContact: toAnswer(Boolean(stored.reservationPhoneNumber || stored.reservationUrl)),
  };
}
