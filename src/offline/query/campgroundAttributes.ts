/*
 * Adds the list of accommodations and the formatted prices to a campground's record.
 */
import { formatCents } from '@/utils/format';
import type { DatabaseRecord } from './formatRow';

const accommodations = 'Cabin Dispersed Group Horse Rv Standard Tent TentCabin Yurt'.split(' ');

const formatPrice = (cents: unknown) => (typeof cents === 'number' ? formatCents(cents) : null);

/** What search results and full records say alike of a campground. */
export function addCommonCampgroundAttributes<Row extends DatabaseRecord>(record: Row) {
  // Needs a record with camel-case keys and real booleans: a flag still reading "t" would not
  // count, nor does null. accommodationTentCabin becomes "tentcabin".
  const sites = accommodations
    .filter((name) => record[`accommodation${name}`] === true)
    .map((name) => name.toLowerCase());
  // The type must be set beforehand, as it decides under which name the list appears.
  return {
    ...record,
    [record.type === 'campgroundSearchResults' ? 'accommodationTypeNames' : 'accommodationTypes']: sites,
    priceHigh: formatPrice(record.priceHighCents),
    priceLow: formatPrice(record.priceLowCents),
  };
}
