import type { ScaledStyle } from '@/components/theme/ScaledStyleSheet';
import type { MarketingItem } from '../../types';
import { action, container, font, icon, marketingImage, row, template, text } from './items';

const welcomeCard = (id: string, kind: string, actionConfig: object, place: ScaledStyle = {}) =>
  template(id, [
    action(kind, { ...actionConfig }, [
      container(
        {
          backgroundColor: '$colors-baseNeutral',
          width: '100%',
          paddingHorizontal: '24@s',
          marginBottom: '32@vs',
          ...place,
        },
        row(
          { marginVertical: '16@vs' },
          container(
            { flex: 0, maxWidth: '60@s', marginRight: '13@s' },
            marketingImage('{{{ logo }}}', ['{{{ logoWidth }}}', '{{{ logoHeight }}}', '46@vs']),
          ),
          container(
            {},
            text('{{{ title }}}', {
              ...font(14, 18, 'Montserrat-Bold', '$colors-baseBrown'),
              letterSpacing: '1@ms',
            }),
            text('{{{ text }}}', {
              ...font(16, 24, 'Montserrat', '$colors-baseBrown'),
              marginVertical: '4@vs',
              maxWidth: '265@s',
            }),
            row(
              { alignItems: 'center' },
              text('{{{ button }}}', {
                ...font(16, 24, 'Montserrat-SemiBold', '#2B665B'),
                marginRight: '8@s',
              }),
              icon('arrowRight', '$colors-interactionPrimary', '12@vs'),
            ),
          ),
        ),
      ),
    ]),
  ]);

const reviewSearch = {
  screen: 'AutocompleteScreen',
  params: {
    id: 'search',
    title: 'Find a Campground',
    endpoint: 'campgrounds',
    showNearMe: false,
    fromScreen: 'EditReview',
  },
};

const darkText = '#3D3B3B';
const heading = (words: string) =>
  text(words, { ...font(20, '25@vs', 'CooperLtBT-Bold', darkText), marginLeft: '5@s' });
const description = font(16, '24@vs', 'Montserrat-Medium', darkText);

const edge = '24@ms0.3';
const gap = '16@s';
const between: ScaledStyle = { marginHorizontal: gap };

/** Each partner's key and code, and the margins that give the row its rhythm. */
const partners: [key: string, code: string, margins: ScaledStyle][] = [
  ['tents', 'QUARVELTENT15', { marginLeft: edge }],
  ['stoves', 'QUARVELCOOK10', between],
  ['boots', 'QUARVELTRAIL20', between],
  ['lanterns', 'QUARVELLIGHT10', {}],
  ['coolers', 'QUARVELCOOL15', between],
  ['rentals', 'QUARVELROAD50', {}],
  ['maps', 'QUARVELMAP25', { marginLeft: gap, marginRight: edge }],
];

const partnerCard = ([brand, code, margins]: (typeof partners)[number]): MarketingItem =>
  action(
    'copyToClipboard',
    { value: code },
    [marketingImage(`orvo_discounts_${brand}.png`, ['1256', '488', '314@s'], margins)],
    { eventID: 'discount_code_copy', eventData: { brand, code } },
  );

const welcomeScreenDiscounts = template('welcomeScreenDiscounts', [
  container(
    { marginLeft: edge },
    row({ alignItems: 'center' }, heading('Discounts')),
    text('Save on gear from our partners: tap a card to copy its code.', {
      ...description,
      width: '326@s',
      marginTop: '8@vs',
      marginBottom: '32@vs',
    }),
  ),
  container(
    { marginBottom: '32@s' },
    {
      component: 'carousel',
      additionalProps: { showsHorizontalScrollIndicator: false },
      content: { items: partners.map(partnerCard) },
    },
  ),
]);

const downloadButton: MarketingItem = {
  component: 'gradient',
  colors: ['#D14228', '#E07A1D'],
  style: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: '6@vs',
    width: '100%',
    paddingVertical: '8@vs',
    marginBottom: '32@vs',
  },
  content: {
    items: [
      text('Download a Map', {
        ...font(16, 24, 'Montserrat-SemiBold', '#ffffff'),
        textAlign: 'center',
        marginRight: '8@s',
      }),
      icon('download', '$colors-baseWhite', '12@mvs'),
    ],
  },
};

// Reports name it by its id, which is not its key.
const welcomeScreenMapDownloads = template('welcomeScreenMapDownloads', [
  container(
    { backgroundColor: '#F8F6F4', paddingHorizontal: edge, flex: 1 },
    container(
      { alignItems: 'center', marginTop: '31@vs', marginBottom: '10@vs' },
      marketingImage('orvo_welcome_map_downloads.png', [1308, 320, '375@s']),
    ),
    row({ alignItems: 'center' }, heading('Map Downloads')),
    container(
      { flexWrap: 'wrap', flex: 1 },
      text('Download map details so you’ll be prepared on your next offline adventure.', {
        ...description,
        marginTop: '8@vs',
        marginBottom: '16@vs',
      }),
      container(
        { width: '100%' },
        action('navigate', { screen: 'OfflineAreaSelection' }, [downloadButton], {
          eventID: 'marketing_welcome_spot',
          eventData: { target: 'marketing_welcome_tip_map_downloads_link' },
        }),
      ),
    ),
  ),
]);

export const welcomeCards = {
  welcomeScreen1: welcomeCard('welcomeScreen1', 'push', reviewSearch),
  welcomeScreen2: welcomeCard('welcomeScreen2', 'navigate', {
    stack: 'Marketing',
    screen: 'Marketing',
    params: { pageID: '{{{ welcomeNavigation }}}' },
  }),
  welcomeScreen3: welcomeCard(
    'welcomeScreen3',
    'navigate',
    { stack: 'Feedback', screen: 'Feedback' },
    { position: 'relative', top: '-32@vs' },
  ),
  welcomeScreenDiscounts,
  welcomeScreenOrvoMapDownloads: welcomeScreenMapDownloads,
};
