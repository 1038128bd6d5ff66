import type { MarketingPage } from '@/marketing/types';
import { photoHost } from '@/utils/photoHost';

const card = (content: string, title: string, text: string, button: string, more = {}): MarketingPage => ({
  id: content,
  content,
  params: { logo: 'the_quarvel_logo.png', logoWidth: 158, logoHeight: 44, title, text, button, ...more },
});

/** Pages for the templates that no shipped page names. */
export const samplePages: MarketingPage[] = [
  { id: 'startScreen', content: 'startScreen' },
  card('welcomeScreen1', 'REVIEWS', 'Tell other campers about your last trip.', 'Write a Review'),
  card('welcomeScreen2', 'TOUR', 'See what your membership can do.', 'Take the Tour', {
    welcomeNavigation: 'orvoTourScreen1',
  }),
  card('welcomeScreen3', 'FEEDBACK', 'Tell us what you miss.', 'Send Feedback'),
  { id: 'placeholder', content: 'placeholder' },
];

/** What a page gets from the slot that it is made for. */
export const slotParams: Record<string, Record<string, unknown>> = {
  marketingAdSpotParkGuide: {
    image: `${photoHost}/mobile/marketing_v2/park_guide.png`,
    linkUrl: 'https://quarvel.com/guides',
  },
};
