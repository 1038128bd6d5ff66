import type { PlaceDetails } from '../details/useCampground';
import { getStayLabel } from './CampgroundFooterDates';
import { getFooterAdSize } from './CampgroundFooterGAMBannerAd';
import { type FooterSituation, getFooterOffer } from './getFooterOffer';

const phone = { phoneNumber: '5415550100' };
const site = { reservationUrl: 'https://book.test' };
const eligible = { eligibleForAvailability: true };
const watched = { ...eligible, eligibleForScanning: true };

type Case = [string, PlaceDetails, Partial<FooterSituation>, unknown[] | undefined];

test.each<Case>([
  [
    'to request, with a price',
    { type: 'campgrounds', bookingMethod: 'request' },
    { isBookable: true, hasPricing: true },
    ['Request to Book', 'reserve', 'pricing'],
  ],
  [
    'to book at once, whatever its dates',
    { ...watched, bookingMethod: 'instant' },
    { isBookable: true, isAvailable: false },
    ['Instant Book', 'reserve', undefined],
  ],
  ['with a phone only', phone, {}, ['Contact', 'contact', undefined]],
  ['without anything', {}, { hasPricing: true }, undefined],
  [
    'with 12 kinds of site',
    { ...watched, ...site },
    { isAvailable: true, numberOfSites: 12 },
    ['12 Sites Available', 'showAvailability', 'dates'],
  ],
  [
    'with one kind of site',
    { ...eligible, ...site },
    { isAvailable: true, numberOfSites: 1 },
    ['1 Site Available', 'showAvailability', 'dates'],
  ],
  [
    'whose count failed',
    { ...eligible, ...site },
    { isAvailable: true },
    ['Sites Available', 'showAvailability', 'dates'],
  ],
  [
    'that is free but has no site',
    { ...watched, ...phone },
    { isAvailable: true },
    ['Contact', 'contact', 'dates'],
  ],
  ['that is full and watched', watched, { isAvailable: false }, ['Add Alert', 'showAvailability', 'dates']],
  ['that is full', { ...eligible, ...site }, { isAvailable: false }, ['Contact', 'contact', 'dates']],
  ['not watched, without dates', eligible, {}, ['Contact', undefined, 'dates']],
  ['watched, without dates', watched, {}, ['Check Availability', 'chooseDates', 'dates']],
  [
    'watched, with dates that nobody knows about',
    watched,
    { hasDates: true },
    ['Check Availability', 'showAvailability', 'dates'],
  ],
])('the footer of a place %s', (_, place, situation, expected) => {
  const offer = getFooterOffer({
    place,
    isBookable: false,
    hasPricing: false,
    hasDates: false,
    ...situation,
  });
  expect(offer && [offer.text, offer.action, offer.leftColumn]).toEqual(expected);
});

test('dates that make no stay have no label', () => {
  expect(getStayLabel({ startDate: '2027-06-10', endDate: '2027-06-14' })).toBe('Jun 10 - Jun 14');
  expect(getStayLabel({ startDate: '2027-06-10', endDate: '' })).toBeUndefined();
  expect(getStayLabel({ startDate: '2027-06-10', endDate: 'soon' })).toBeUndefined();
});

test('the wide ad needs room at its sides', () => {
  expect([738, 739].map(getFooterAdSize)).toEqual(['BANNER', 'LEADERBOARD']);
});
