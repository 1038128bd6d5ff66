import type { User } from '@/store/models/resources';
import { getReservationDraft } from './getReservationDraft';

const place = { id: '7', blockedDates: ['2030-06-05'], availabilityHorizonEndDate: '2030-12-31' };
const user = { id: '1', type: 'users', name: 'Ann', fullName: 'Ann Lee', email: 'a@b.test' } as User;

test.each([
  ['free', '2030-06-01', '2030-06-05', true],
  ['full for a night', '2030-06-01', '2030-06-06', false],
  ['not known that far ahead', '2030-12-30', '2031-01-02', false],
  ['searched with one date', '2030-06-01', undefined, false],
])('a place that is %s', (_, startDate, endDate, isSent) => {
  const draft = getReservationDraft(place, null, { startDate, endDate });
  expect(draft).toEqual({
    type: 'reservations',
    campgroundId: '7',
    ...(isSent && { startDate, endDate }),
  });
});

test('who is signed in is the contact', () => {
  expect(getReservationDraft({ id: '7' }, user)).toMatchObject({
    userId: '1',
    name: 'Ann Lee',
    email: 'a@b.test',
  });
});
