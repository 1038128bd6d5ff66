import { groupScans } from './list/groupScans';
import type { AvailabilityScan, QuarvelAlertPlan } from './quarvelAlertsSlice';
import { formatScanDay, getScanDetailsText } from './scanTexts';
import { getSelectableDays } from './steps/DateSelect';
import { getInitialNights } from './steps/getInitialNights';
import { getScanRequest } from './steps/getScanRequest';
import { getLocationCoordinates, renderAutoCompleteResultLocation } from './steps/searchLocation';
import { joinChoices } from './steps/useCampgroundChoices';
import { readAlerts } from './useQuarvelAlerts';
import { getPrefill } from './wizard/getPrefill';

const place = (id: string, attributes: object) => ({
  id,
  type: 'campgrounds',
  attributes: { ...attributes },
});
const plan = (id: string, sku: string) =>
  ({ id, type: 'quarvel-alert-plans', attributes: { sku } }) as QuarvelAlertPlan;
const included = [
  place('7', { name: 'Otter Lake', region: null, latitude: 44, longitude: -121 }),
  place('8', { name: 'Kettle Rim', region: 'OR' }),
  { ...plan('1', 'orvo-legacy'), attributes: { sku: 'orvo-legacy' } },
];
const scan: AvailabilityScan = {
  id: '42',
  type: 'orvo-availability-scans',
  attributes: { status: 'active', minimumNights: 4 },
  relationships: {
    campgrounds: { data: ['8', 'gone', '7'].map((id) => ({ id, type: 'campgrounds' })) },
    quarvelAlertPlan: { data: { id: '1', type: 'quarvel-alert-plans' } },
    searchLocation: { data: { id: '7', type: 'campgrounds' } },
  },
};
const alerts = readAlerts({ data: [scan], included }, [plan('2', 'orvo-legacy'), plan('3', 'orvo')]);

test('an alert finds what belongs to it and leaves out what is missing', () => {
  expect(alerts.getRelatedCampgroundNames(scan)).toEqual(['Kettle Rim', 'Otter Lake']);
  expect(alerts.isOrvoScan(scan)).toBe(true);
  expect(alerts.orvoPlan?.id).toBe('3');
  const empty = readAlerts({}, undefined);
  expect(empty.getIndividualScan('42')).toBeUndefined();
  expect(empty.isOrvoScan(scan)).toBe(false);
  expect(empty.getRelatedCampgrounds(scan)).toEqual([]);
});

test('errored alerts stand before paused ones, and expired ones nowhere', () => {
  const withStatus = ['inactive', 'errored', 'expired', 'active', 'inactive', 'errored'].map(
    (status, index) => ({
      ...scan,
      id: String(index),
      attributes: { status: status as 'active' },
    }),
  );
  const { active, inactive } = groupScans(withStatus);
  expect([active, inactive].map((scans) => scans.map(({ id }) => id))).toEqual([['3'], ['1', '5', '0', '4']]);
});

const campground = { id: '9', type: 'campgrounds', name: 'Pika Basin', region: 'WY' };
test.each([
  ['an edited alert', { editScanId: '42' }, ['42', 'Otter Lake', ['8', '7']]],
  ['a copied one', { copyScanId: '42' }, ['42', 'Otter Lake', ['8', '7']]],
  ['a campground’s page', { prefilledCampground: campground }, [undefined, 'Pika Basin, WY', ['9']]],
  ['nothing', { editScanId: '' }, [undefined, undefined, undefined]],
])('the wizard starts from %s', (_, params, expected) => {
  const prefill = getPrefill(params, alerts);
  expect([
    prefill.previousScan?.id,
    prefill.prefilledDisplayName,
    prefill.prefilledCampgrounds?.map(({ id }) => id),
  ]).toEqual(expected);
});

test.each([
  [{ type: 'nearMe' }, 'Near me'],
  [{ type: 'campground', name: 'Otter Lake', region: 'OR' }, 'Otter Lake'],
  [{ type: 'place', placeType: 'city', name: 'Bend', region: 'OR' }, 'Bend, OR'],
  [{ type: 'place', placeType: 'city', name: 'Bend' }, 'Bend'],
  [{ type: 'place', placeType: 'admin_area', name: 'Zion', region: 'UT' }, 'Zion'],
])('%j is called %s', (result, label) => {
  expect(renderAutoCompleteResultLocation(result as never)).toBe(label);
});

test('a place lies where its search does, longitude first', () => {
  const attributes = { filterParams: { around: '-121.3,44.1' } };
  expect(getLocationCoordinates({ id: '1', type: 'places', attributes })).toEqual({
    latitude: 44.1,
    longitude: -121.3,
  });
  expect(getLocationCoordinates({ id: '1', type: 'places', attributes: {} })).toBeUndefined();
});

test('a campground that is ticked from the start is listed once', () => {
  const first = [{ name: '7', label: 'Otter Lake' }];
  expect(joinChoices(first, [{ name: '8' }, { name: '7' }]).map(({ name }) => name)).toEqual(['7', '8']);
});

test.each([
  ['across a change of the clocks', undefined, '2027-03-13', '2027-03-15', '2'],
  ['of more than eight', undefined, '2027-06-01', '2027-06-13', '12'],
  ['of an alert before those of a stay', scan, '2027-06-01', '2027-06-03', '4'],
  ['of half a stay', undefined, '2027-06-01', '', undefined],
])('the nights %s', (_, previous, startDate, endDate, nights) => {
  expect(getInitialNights(previous, { startDate, endDate })).toBe(nights);
});

test('tomorrow is the first day to choose, and a year ahead the last', () => {
  const lateEvening = new Date(2027, 0, 31, 23, 30);
  expect(getSelectableDays(undefined, 365, lateEvening)).toEqual(['2027-02-01', '2028-01-31']);
  expect(getSelectableDays('2027-01-31', 365, lateEvening)).toEqual(['2027-02-01', '2028-01-31']);
});

test('a date is the day that it names, and one month is singular', () => {
  expect(formatScanDay('2027-07-04')).toBe('July 04, 2027');
  expect(formatScanDay(undefined)).toBe('');
  expect(getScanDetailsText({ frequencyMinutes: 5, maxMonthsAhead: 1 })).toBe(
    'Scans every 5 min up to 1 month',
  );
});

test('an alert is sent only with campgrounds and a place, of a kind that the server knows', () => {
  const campgrounds = [{ id: '7', name: 'Otter Lake' }];
  expect(getScanRequest({ campgrounds: [], searchLocation: campground })).toBeUndefined();
  expect(getScanRequest({ campgrounds })).toBeUndefined();
  const searchLocation = { id: '9', type: 'campgroundSearchResults' };
  expect(getScanRequest({ campgrounds, searchLocation })?.relationships).toEqual({
    campgrounds: { data: [{ id: '7', type: 'campgrounds' }] },
    searchLocation: { data: { id: '9', type: 'campgrounds' } },
  });
});
