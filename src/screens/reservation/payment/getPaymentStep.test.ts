import type { PaymentState } from '@/platform/stripe';
import { type Booking, getAnsweredBooking, type OpenBooking } from './bookings';
import { getPaymentStep, type PaymentFacts } from './getPaymentStep';

const stay = { id: '7', userId: '1', campgroundId: '12', total: '126.00', startedAt: 1000 };
const charging: OpenBooking = { ...stay, state: 'charging', secret: 'one' };
const asking: OpenBooking = { ...charging, state: 'asking' };
const paid: Booking = { ...stay, state: 'paid' };
const elsewhere = { id: '8', campgroundId: '13' };

const ready: PaymentFacts = {
  stay,
  pendingSecrets: ['one', 'two'],
  bookings: [],
  seenTotal: '126.00',
  hasEmail: true,
  isOver: false,
};
const charge = { type: 'charge', booking: charging };
const tell = (booking: Booking) => ({ type: 'tell', booking });

test.each<[string, Partial<PaymentFacts>, object]>([
  ['the first press pays the first charge', {}, charge],
  ['what may be paid is tried again', { bookings: [asking] }, { booking: { secret: 'one', before: asking } }],
  ['and no other one', { bookings: [asking], pendingSecrets: ['two'] }, tell(asking)],
  ['a paid stay is not charged, whatever it costs by now', { bookings: [paid], seenTotal: '9' }, tell(paid)],
  ['a total that was not seen is shown first', { seenTotal: '130.00' }, { type: 'showTotal' }],
  [
    'an open payment at the place comes first',
    { bookings: [{ ...paid, id: '8' }] },
    tell({ ...paid, id: '8' }),
  ],
  ['one at another place does not', { bookings: [{ ...paid, ...elsewhere }] }, charge],
  [
    'but a booking that the camper has not heard of does',
    { bookings: [{ ...stay, ...elsewhere, state: 'booked' }] },
    tell({ ...stay, ...elsewhere, state: 'booked' }),
  ],
  ['without a charge nothing is paid', { pendingSecrets: [] }, { type: 'refuse' }],
  ['without an e-mail nothing is paid', { hasEmail: false }, { type: 'refuse' }],
  [
    'a stay whose first day is over is not paid',
    { isOver: true },
    { reason: expect.stringContaining('dates') },
  ],
  ['but told of when it may be paid already', { isOver: true, bookings: [asking] }, tell(asking)],
])('%s', (_, facts, step) => {
  expect(getPaymentStep({ ...ready, ...facts })).toMatchObject(step);
});

const retried: OpenBooking = { ...charging, before: asking };

test.each<[string, OpenBooking, PaymentState, number, Booking | undefined]>([
  ['is paid, which ends the need for its secret', retried, 'paid', 2000, paid],
  ['may be paid by a charge on its way', charging, 'unpaid', 100_000, charging],
  ['was not paid in time', charging, 'unpaid', 122_000, undefined],
  ['waits for the approval of a bank', charging, 'asking', 2000, asking],
  ['was not approved', asking, 'unpaid', 2000, undefined],
  ['was not approved within a day', asking, 'asking', 86_500_000, undefined],
  ['waits for approval while another charge is on its way', retried, 'asking', 2000, retried],
  ['was begun just before the clock was set right', charging, 'unpaid', 0, charging],
  ['was begun by a clock that was far ahead', charging, 'unpaid', -122_000, undefined],
  ['never will be paid', charging, 'canceled', 2000, undefined],
])('a payment that %s', (_, booking, answer, now, expected) => {
  expect(getAnsweredBooking(booking, answer, now)).toEqual(expected);
});
