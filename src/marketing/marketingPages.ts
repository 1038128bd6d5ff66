/*
 * Builds the catalogue of marketing pages that ships with the code. Sponsor looks are plain
 * objects that get spread into the params of several pages, and small factory functions add the
 * id, the slot, the content and, for some, the audience. The finished list is turned into a record
 * by id at the end. A second page with the same id would silently replace the first there, so ids
 * must be unique.
 */
import type { MarketingPage } from './types';

// Only data and types: the development backend reads this file too.

type Params = Record<string, unknown>;

/**
 * The base for spots Six and Seven, which add a pageName and one margin each. A change here shows
 * in both.
 */
const satellite = {
  title: 'Presented by',
  image: 'skylark_mobile_satellite.png',
  imageWidth: '111@s',
  imageHeight: '42@vs',
  imageMaxWidth: '111@s',
  ctaEventId: 'skylark_mobile_learn_more',
};
/**
 * Spots One and Four take this look unchanged, and Eight adds a top margin. The spot function
 * copies it into new params, so these pages share no params object.
 */
const skylark = {
  title: 'PRESENTED BY  ',
  image: 'skylark_mobile_white.png',
  imageWidth: '36@s',
  imageHeight: '36@vs',
  imageMaxWidth: '36@s',
};
/**
 * Holds the picture alone, because its users size it differently: spot Two with scaled strings,
 * camperSummary with plain numbers.
 */
const twoPines = { image: 'two_pines_fuel.png' };
/**
 * The base of the two variants below as well as of spots Nine, Ten, Eleven and Eighteen. A new
 * image here reaches the variants too, except in spots Thirteen and Seventeen, which name a white
 * one of their own.
 */
const tamarack = {
  image: 'tamarack_outfitters_color.png',
  imageWidth: '176@s',
  imageHeight: '30@vs',
  imageMaxWidth: '176@s',
};
/**
 * The later keys win over the spread ones, so the image stays and the three sizes change.
 */
const smallTamarack = { ...tamarack, imageWidth: '165@s', imageHeight: '28@vs', imageMaxWidth: '165@s' };
/**
 * Brings its own title, so spots Fifteen and Sixteen differ in their margin alone.
 */
const photoTamarack = {
  ...tamarack,
  title: 'PHOTOS PRESENTED BY',
  imageWidth: '150@s',
  imageHeight: '25@vs',
  imageMaxWidth: '150@s',
};
/**
 * Spots Twelve and Nineteen share this look; Nineteen also draws with Twelve's content, so a
 * change to either the look or that content touches both.
 */
const camperSummary = {
  ...twoPines,
  title: 'CAMPER SUMMARY PRESENTED BY',
  imageWidth: 80,
  imageHeight: 30,
  imageMaxWidth: 80,
};

/** For nobody, until a served catalogue says for whom. */
const spot = (id: string, params: Params, content = id): MarketingPage => ({
  id,
  audience: [],
  screenType: id,
  content,
  params: { ...params, trackingPixels: {}, firebaseEvent: '' },
});

/** A page of its own name, for everybody. */
const page = (id: string, more: Partial<MarketingPage> = {}): MarketingPage => ({
  id,
  screenType: id,
  content: id,
  ...more,
});

/**
 * The id and the slot differ here: the page 'standardDiscountEnabled' fills the slot
 * 'standardDiscount'. Both discounts draw with one banner content and the same header, so image
 * and body are what tells them apart. The audience limits them to 'orvoUser'.
 */
const discount = (id: string, screenType: string, image: string, body: string): MarketingPage => ({
  id,
  audience: ['orvoUser'],
  screenType,
  content: 'orvoDiscountClubBanner',
  params: { image, header: 'You’re Orvo! Grab Your Savings', body },
});

/**
 * Overrides the content that page would take from the id, while the slot keeps the id:
 * 'mapLayerBLM' is its own slot but draws with 'mapLayerTour'. No audience is set, so these tours
 * are for everybody.
 */
const mapLayer = (id: string, title: string, image: string, text: string): MarketingPage =>
  page(id, { content: 'mapLayerTour', params: { title, image, text } });

/**
 * Ends the body of both discount pages, so the wording has to suit either offer.
 */
const howToRedeem =
  'Mention your Orvo membership when you book, and show the membership card from your profile when you arrive.';

/**
 * Evaluated when the module loads, so the looks and factory functions it uses must stand above it.
 * A third argument to spot borrows the content of another spot: Twenty draws with Five's content
 * but has a sponsor picture and sizes of its own. Where content is a list, as in 'searchListTip',
 * one page names several contents for its slot.
 */
const pages: MarketingPage[] = [
  spot('marketingAdSpotOne', skylark),
  spot('marketingAdSpotTwo', {
    ...twoPines,
    title: 'PRESENTED BY  ',
    imageWidth: '80@s',
    imageHeight: '30@vs',
    imageMaxWidth: '80@s',
  }),
  spot('marketingAdSpotThree', {
    ...smallTamarack,
    title: 'STATE PARK COLLECTION SPONSORED BY ',
    marginTop: '12@s',
  }),
  spot('marketingAdSpotFour', skylark),
  spot('marketingAdSpotFive', {
    title: 'NATIONAL PARK COLLECTION SPONSORED BY ',
    image: 'big_basin_resorts.png',
    imageWidth: '235@s',
    imageHeight: '20@vs',
    imageMaxWidth: '1088@s',
  }),
  spot('marketingAdSpotSix', { ...satellite, pageName: 'Map Overlay Drawer', marginBottom: '12@s' }),
  spot('marketingAdSpotSeven', { ...satellite, pageName: 'Campground Screen', marginTop: '4@s' }),
  spot('marketingAdSpotEight', { ...skylark, marginTop: '16@s' }),
  spot('marketingAdSpotNine', {
    ...tamarack,
    title: 'PRESENTED BY',
    rowGap: '8@s',
    columnGap: '8@s',
    marginBottom: '12@s',
    marginTop: '12@s',
  }),
  spot('marketingAdSpotTen', {
    ...tamarack,
    title: 'Free Camping by',
    flexWrap: 'none',
    columnGap: '6@s',
    rowGap: '0@s',
  }),
  spot('marketingAdSpotEleven', {
    ...tamarack,
    title: 'LOCAL FAVORITES PRESENTED BY',
    rowGap: '6@s',
    columnGap: '4@s',
    marginTop: '12@s',
  }),
  spot('marketingAdSpotTwelve', { ...camperSummary, marginBottom: 12 }),
  spot('marketingAdSpotThirteen', {
    ...smallTamarack,
    title: 'PRESENTED BY',
    image: 'tamarack_outfitters_white.png',
  }),
  spot('marketingAdSpotFourteen', {
    ...smallTamarack,
    title: 'PRESENTED BY',
    marginTop: '4@s',
    marginBottom: '16@s',
  }),
  spot('marketingAdSpotFifteen', { ...photoTamarack, marginBottom: '12@s' }),
  spot('marketingAdSpotSixteen', { ...photoTamarack, marginTop: '16@s' }),
  spot('marketingAdSpotSeventeen', {
    ...smallTamarack,
    title: 'PRESENTED BY',
    image: 'tamarack_outfitters_white.png',
  }),
  spot('marketingAdSpotEighteen', { ...tamarack, title: 'PRESENTED BY  ', marginTop: '16@s' }),
  spot('marketingAdSpotNineteen', camperSummary, 'marketingAdSpotTwelve'),
  spot(
    'marketingAdSpotTwenty',
    {
      title: 'NATIONAL PARK COLLECTION PRESENTED BY ',
      image: 'skylark_mobile_color.png',
      imageWidth: '105@s',
      imageHeight: '22@s',
      imageMaxWidth: '105@s',
    },
    'marketingAdSpotFive',
  ),
  // The slot brings the picture and the link.
  spot('marketingAdSpotParkGuide', { imageWidth: '220@s', imageHeight: '220@s', imageMaxWidth: '220@s' }),

  page('sponsorMarketingText', {
    params: {
      spanText: 'Skylark Mobile ',
      text: 'keeps you connected by satellite, on the trail and at camp, where no tower reaches.',
      ctaLink:
        'https://quarvel.com/partners/skylark-mobile/satellite?utm_source=quarvel&utm_medium=app&utm_campaign=connectivity',
    },
  }),
  page('quarvelAlertsTabLanding', { audience: ['anonymous', 'orvoUser'] }),
  page('inlineOffline', { screenType: 'offlineOverlay', content: 'offlineOverlay' }),
  discount(
    'standardDiscountEnabled',
    'standardDiscount',
    'standard_discount.png',
    `Members save 10% on their stay at this campground. ${howToRedeem}`,
  ),
  discount(
    'premiumDiscountEnabled',
    'premiumDiscount',
    'premium_discount.png',
    `Members save 40% on the first night, Sunday to Thursday, with a stay of two nights or more (not on holidays), and 10% on all other nights. ${howToRedeem}`,
  ),
  mapLayer(
    'mapLayerBLM',
    'Bureau of Land Management',
    'blm_map_layer_2.png',
    'These lands are full of free camping, from developed campgrounds to a patch of ground for your sleeping bag.',
  ),
  mapLayer(
    'mapLayerNPS',
    'National Park Service',
    'nps_map_layer.png',
    'Many national parks charge an entrance fee. An annual pass covers them all, so check which one pays off before you go.',
  ),
  mapLayer(
    'mapLayerUSFS',
    'U.S. Forest Service',
    'usfs_map_layer.png',
    'The Forest Service looks after thousands of places to camp and hike. Many of them are free.',
  ),
  page('searchListTip', { content: ['mapLayerOrvoTip', 'tripPlannerOrvoTip', 'discountsOrvoTip'] }),
  page('welcomeScreenDiscounts'),
  page('welcomeScreenOrvoMapDownloads'),
  page('orvoTourScreen1', { screenType: 'fullScreen', content: 'tourScreen' }),
];

/** The shipped page catalogue: page id to page. */
export const marketingPages: Record<string, MarketingPage> = Object.fromEntries(
  pages.map((page) => [page.id, page]),
);
