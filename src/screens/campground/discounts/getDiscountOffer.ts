import { partnerTypes } from './partnerTypes';

export interface DiscountInput {
  partner?: string | null;
  bookingMethod?: string | null;
  /** Belongs to the operator that has an offer of its own. */
  isELS: boolean;
}

export interface TextRun {
  text: string;
  isBold?: boolean;
}

interface DiscountOffer {
  header: string;
  /** Without a body, the operator's terms tell more. */
  body?: TextRun[];
}

const bold = (text: string): TextRun => ({ text, isBold: true });
const plain = (text: string): TextRun => ({ text });

/** The blank between two runs does not break. */
const join = (...runs: TextRun[]) => runs.flatMap((run, index) => (index ? [plain('\u00a0'), run] : [run]));

const suffixes: Record<string, string | undefined> = {
  request:
    '.  Mention your Orvo membership when making a reservation and upon arrival present your Orvo Membership Card found in your profile in The Quarvel app.',
  instant: ' at checkout.',
};

const premiumText = join(
  plain('As a Orvo member, you automatically save at this campground.'),
  bold('Save 40% off the first night'),
  plain('(Sun–Thur, excludes holidays, two-night minimum.), and'),
  bold('10% all other nights.'),
  plain(' Plus, you’ll'),
  bold('never pay extra booking fees'),
);

const standardText = join(
  plain('As a Orvo member, you'),
  bold('automatically save 10%'),
  plain('at this campground and'),
  bold('skip extra booking fees'),
);

const defaultText = join(
  plain('As a Orvo member, you'),
  bold('automatically skip extra bookings fees'),
  plain("at checkout.'"),
);

/** What a member saves at a campground, and how. */
export function getDiscountOffer({ partner, bookingMethod, isELS }: DiscountInput): DiscountOffer {
  const suffix = plain(suffixes[bookingMethod ?? ''] ?? '.');
  const header = 'You’re Orvo! Grab Your Savings';
  if (partner === partnerTypes.PREMIUM_PARTNER) return { header, body: [...premiumText, suffix] };
  if (isELS) return { header: 'As a Orvo you save 10%' };
  if (partner === partnerTypes.STANDARD_PARTNER) return { header, body: [...standardText, suffix] };
  return { header: 'You’re Orvo! Save More at Checkout', body: defaultText };
}
