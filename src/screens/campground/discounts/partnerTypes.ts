/** The kinds of campgrounds that give discounts. */
export const partnerTypes = { PREMIUM_PARTNER: 'premium', STANDARD_PARTNER: 'standard' } as const;
