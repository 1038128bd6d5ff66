import { getMapCardLabels } from './mapCardLabels';

const everything = {
  availabilityLabel: 'unknown_availability',
  bookingMethod: 'instant',
  eligibleForScanning: true,
  firstComeFirstServe: true,
};

test.each([
  ['two at most, the first one short', everything, ['availability short', 'bookingMethod']],
  ['alone, in full', { availabilityLabel: 'unknown_availability' }, ['availability']],
  [
    'lower ranks',
    { ...everything, availabilityLabel: '', bookingMethod: 'phone' },
    ['quarvelAlerts', 'fcfs'],
  ],
  ['nothing known', {}, []],
])('labels over the map card: %s', (_, record, expected) => {
  const labels = getMapCardLabels(record).map(
    ({ variant, allowTruncation }) => variant + (allowTruncation ? ' short' : ''),
  );
  expect(labels).toEqual(expected);
});
