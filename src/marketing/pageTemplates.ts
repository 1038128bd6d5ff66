import { cards } from './templates/shipped/cards';
import { sponsorSpots } from './templates/shipped/sponsorSpots';
import { startScreens } from './templates/shipped/startScreens';
import { welcomeCards } from './templates/shipped/welcomeCards';
import type { MarketingTemplate } from './types';

/** The shipped documents of the marketing pages, by remote-configuration key. */
export const pageTemplates: Record<string, MarketingTemplate> = {
  ...Object.fromEntries([...sponsorSpots, ...cards, ...startScreens].map((shipped) => [shipped.id, shipped])),
  ...welcomeCards,
};
