import { adSizes } from '../../src/marketing/ads/adSizes';
import { marketingPages } from '../../src/marketing/marketingPages';
import { ORIGIN } from '../origin';
import type { Values } from '../types';

interface Show {
  description: string;
  /** Configuration values; those of the page catalogue are added to the shipped pages. */
  values?: Record<string, Values>;
  pages?: Values[];
}

const openedPlace = 'campground_view_event';

const text = (words: string, fontFamily: string, fontSize: number, style: Values = {}) => ({
  component: 'text',
  config: { text: words },
  style: { fontFamily, fontSize, lineHeight: fontSize * 1.4, textAlign: 'center', ...style },
});
const container = (style: Values, ...items: Values[]) => ({
  component: 'container',
  style,
  content: { items },
});

const closeButton = {
  component: 'link',
  config: { hideOnPress: true, eventID: 'development_prompt_close' },
  content: {
    items: [
      container(
        { backgroundColor: '$colors-interactionPrimary', borderRadius: '6@s', padding: '10@s' },
        text('Got it', 'Montserrat-SemiBold', 16, { color: '$colors-baseWhite' }),
      ),
    ],
  },
};

const promptDocument = {
  items: [
    container(
      { flex: 1, justifyContent: 'center', padding: '24@s', backgroundColor: '#00000080' },
      container(
        { backgroundColor: '$colors-baseWhite', borderRadius: '12@s', padding: '24@s', rowGap: '16@s' },
        text('New on the map', 'CooperLtBT-Bold', 22, { color: '$colors-baseBrown' }),
        text('Water and dump stations show up in the filters now.', 'Montserrat', 16, {
          color: '$colors-baseBrown',
        }),
        closeButton,
      ),
    ),
  ],
};

const pixels = { trackingPixels: { impression: `${ORIGIN}/pixels/sponsor?at=[timestamp]` } };

/** Beside its label, the button over the search map has no room for a wordmark. */
const logoOnButton: Values = {
  image: 'tamarack_outfitters_square.png',
  imageWidth: '24@s',
  imageHeight: '24@s',
  imageMaxWidth: '24@s',
};

/** The shipped sponsor spots are for nobody; here everybody sees them. */
const sponsorSpots = (): Values[] =>
  Object.values(marketingPages)
    .filter(({ audience }) => audience?.length === 0)
    .map(({ audience, ...page }) => {
      const logo = page.id === 'marketingAdSpotTen' ? logoOnButton : {};
      return { ...page, params: { ...page.params, ...logo, ...pixels } };
    });

type AdSize = keyof typeof adSizes;

const adImages = (size: AdSize) => {
  const { width, height } = adSizes[size];
  const toPath = (name: string) => `ads/${name}-${width}x${height}.png`;
  return {
    imageUrls: Object.fromEntries(
      ['tamarack_outfitters', 'two_pines_fuel', 'big_basin_resorts'].map((name) => [name, toPath(name)]),
    ),
    defaultImageUrl: 'tamarack_outfitters',
    cycle: true,
  };
};
const ad = (sizes: AdSize[], more: Values = {}) => ({
  enabled: true,
  fallbackAdConfig: {
    enabled: true,
    imageConfig: Object.fromEntries(sizes.map((size) => [size, adImages(size)])),
  },
  ...more,
});

const shows = {
  sponsors: { description: 'every sponsor spot, for everybody' },
  'full-screen': {
    description: 'a full-screen page when a place is opened',
    pages: [{ id: 'developmentStart', screenType: 'fullScreen', content: 'startScreen', event: openedPlace }],
  },
  'sign-in': {
    description: 'the same behind the sign-in',
    pages: [
      { id: 'developmentTour', screenType: 'fullScreenWithAuth', content: 'tourScreen', event: openedPlace },
    ],
  },
  prompt: {
    description: 'a dialog after the start',
    pages: [{ id: 'developmentPrompt', screenType: 'prompt', content: promptDocument }],
  },
  ads: {
    description: 'ads in lists and on places, and one before each third place',
    values: {
      adsBetweenReviewsConfig: { enabled: true, frequency: 3 },
      adsBetweenSearchResultsConfig: { enabled: true, frequency: 5 },
      adCampgroundFooterConfig: ad(['BANNER', 'LEADERBOARD']),
      adInterstitialConfig: ad(['MEDIUM_RECTANGLE'], { frequency: 3 }),
    },
  },
  'free-camping-sponsor': {
    description: 'the sponsor of dispersed camping, with its pixels',
    values: {
      showToyotaAds: {
        showToyotaCampgroundAd: true,
        toyotaAdPixelUri: `${ORIGIN}/pixels/free-camping?at=[timestamp]`,
        toyotaKantarAdPixelUri: `${ORIGIN}/pixels/audience?at=[timestamp]`,
      },
    },
  },
  'sign-in-gate': {
    description: 'places opened from the search ask to sign in',
    values: { aggressivePageGating: { campgroundLoginGate: true } },
  },
} satisfies Record<string, Show>;

export type ShowName = keyof typeof shows;

export const isShowName = (name: string): name is ShowName => name in shows;

export const describeShows = () =>
  Object.entries(shows)
    .map(([name, { description }]) => `  ${name.padEnd(22)}${description}`)
    .join('\n');

/** What the named shows add to the remote configuration. */
export function valuesOfShows(names: ShowName[]): Record<string, Values> {
  const chosen = names.map((name): Show => shows[name]);
  const pages = [
    ...(names.includes('sponsors') ? sponsorSpots() : []),
    ...chosen.flatMap((show) => show.pages ?? []),
  ];
  return {
    ...Object.assign({}, ...chosen.map(({ values }) => values)),
    // A served catalogue replaces the shipped one as a whole.
    ...(pages.length > 0 && {
      marketingPages: { ...marketingPages, ...Object.fromEntries(pages.map((page) => [page.id, page])) },
    }),
  };
}
