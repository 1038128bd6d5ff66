import { getPaymentStep, type PaymentFacts, type PaymentStep } from './getPaymentStep';

const ready: PaymentFacts = {
  reservationId: '7',
  pendingSecrets: ['one'],
  confirmedSecrets: [],
  isCommitted: false,
  hasEmail: true,
};

test.each<[string, Partial<PaymentFacts>, PaymentStep]>([
  ['the first press charges what is asked', {}, { type: 'charge', secret: 'one' }],
  ['only the first charge counts', { pendingSecrets: ['one', 'two'] }, { type: 'charge', secret: 'one' }],
  ['a paid stay is only committed', { confirmedSecrets: ['one'] }, { type: 'commit' }],
  [
    'also when the server asks for nothing more',
    { confirmedSecrets: ['one'], pendingSecrets: [] },
    { type: 'commit' },
  ],
  ['and by a user without an e-mail', { confirmedSecrets: ['one'], hasEmail: false }, { type: 'commit' }],
  [
    'another amount is another charge',
    { confirmedSecrets: ['one'], pendingSecrets: ['two'] },
    { type: 'charge', secret: 'two' },
  ],
  [
    'a booked stay has its receipt, whatever is asked',
    { isCommitted: true, pendingSecrets: ['two'] },
    { type: 'showReceipt' },
  ],
  ['without a charge nothing is paid', { pendingSecrets: [] }, { type: 'refuse' }],
  ['without an e-mail nothing is paid', { hasEmail: false }, { type: 'refuse' }],
  ['without a reservation nothing is booked', { reservationId: undefined }, { type: 'refuse' }],
])('%s', (_, facts, step) => {
  expect(getPaymentStep({ ...ready, ...facts })).toEqual(step);
});
