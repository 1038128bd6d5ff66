import { fireEvent, screen } from '@testing-library/react';
import { renderKit } from '@/components/testing/renderKit';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import * as urls from '@/services/urls';
import type { PlaceDetails } from '../details/useCampground';
import { CampgroundContactActions } from './CampgroundContactActions';
import { getContactActions } from './getContactActions';

const everything: PlaceDetails = {
  id: '7',
  type: 'campgrounds',
  phoneNumber: '5415550100',
  reservationPhoneNumber: '541-555-0199',
  website: 'camp.test',
  reservationUrl: 'https://book.test/7',
  email: 'hello@camp.test',
};
const watched = { ...everything, eligibleForScanning: true };

const describeActions = (place: PlaceDetails, isModal?: boolean) =>
  getContactActions(place, isModal).map(({ label, subLabel, url }) => [label, subLabel, url]);

test.each<[string, PlaceDetails, boolean, unknown[]]>([
  [
    'on the page',
    watched,
    false,
    [
      ['(541) 555-0100', 'General Info', 'tel:5415550100'],
      ['541-555-0199', 'Reservations', 'tel:541-555-0199'],
      ['Visit Website', 'General Info', 'https://camp.test'],
      ['https://book.test/7', 'Reservations', 'https://book.test/7'],
      ['hello@camp.test', undefined, 'mailto:hello@camp.test'],
    ],
  ],
  [
    'with one number',
    { reservationPhoneNumber: '541-555-0199' },
    true,
    [['541-555-0199', undefined, 'tel:541-555-0199']],
  ],
  [
    'in the sheet, reserved on the federal site',
    { ...watched, reservationUrl: 'www.recreation.gov/camp/7' },
    true,
    [
      ['Check Availability', 'at Recreation.gov', 'https://www.recreation.gov/camp/7'],
      ['Get Notified of Openings', 'when cancellations occur', undefined],
    ],
  ],
  [
    'in the sheet, on a page that only names the federal site',
    { eligibleForScanning: true, website: 'https://evil.test/?www.recreation.gov' },
    true,
    [
      ['Visit Website', undefined, 'https://evil.test/?www.recreation.gov'],
      ['Get Notified of Openings', 'when cancellations occur', undefined],
    ],
  ],
])('ways to reach a place %s', (_, place, isModal, expected) => {
  expect(describeActions(place, isModal)).toEqual(expected);
});

test('presses open the address and report it; the alert takes the place along', () => {
  const openURL = jest.spyOn(urls, 'openURL').mockReturnValue(undefined);
  const event = jest.spyOn(AnalyticsService, 'event').mockReturnValue(undefined);
  const createScan = jest.fn();
  renderKit(
    <CampgroundContactActions
      campground={{ id: '7', type: 'campgrounds', eligibleForScanning: true }}
      onCreateScan={createScan}
      isModal
      route={{ name: 'CampgroundDetails' }}
    />,
  );
  fireEvent.click(screen.getByText('Visit Website'));
  expect(openURL).toHaveBeenCalledWith('');
  expect(event).toHaveBeenCalledWith('campground_reservation_website', { campgroundId: '7' });
  fireEvent.click(screen.getByText('Get Notified of Openings'));
  expect(createScan).toHaveBeenCalledWith({
    createQuarvelAlertParamsOverride: {
      stepIndex: 1,
      prefilledCampground: expect.objectContaining({ id: '7' }),
      prefilledValues: { searchLocation: { id: '7', type: 'campgrounds' } },
    },
    fromScreen: 'CampgroundDetails',
  });
});
