import { type DiscountInput, getDiscountOffer } from './getDiscountOffer';

const grab = 'You’re Orvo! Grab Your Savings';

test.each<[DiscountInput, string, string | undefined, string]>([
  [
    { partner: 'premium', bookingMethod: 'instant', isELS: true },
    grab,
    'As a Orvo member, you automatically save at this campground.\u00a0Save 40%',
    'never pay extra booking fees at checkout.',
  ],
  [{ partner: 'standard', bookingMethod: 'request', isELS: true }, 'As a Orvo you save 10%', undefined, ''],
  [
    { partner: 'standard', bookingMethod: 'request', isELS: false },
    grab,
    'As a Orvo member, you\u00a0automatically save 10%\u00a0at this campground',
    'skip extra booking fees.  Mention your Orvo membership when making a reservation and upon arrival present your Orvo Membership Card found in your profile in The Quarvel app.',
  ],
  [{ partner: 'standard', isELS: false }, grab, 'As a Orvo member', 'skip extra booking fees.'],
  [
    { bookingMethod: 'instant', isELS: false },
    'You’re Orvo! Save More at Checkout',
    'As a Orvo member',
    "skip extra bookings fees\u00a0at checkout.'",
  ],
])('%j reads "%s"', (input, header, start, end) => {
  const offer = getDiscountOffer(input);
  const text = offer.body?.map((run) => run.text).join('');
  expect(offer.header).toBe(header);
  expect(text?.slice(0, start?.length)).toBe(start);
  expect(text ?? '').toMatch(new RegExp(`${end.replace(/[.]/g, '\\.')}$`));
});
