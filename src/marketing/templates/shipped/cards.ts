import { action, container, filter, font, icon, marketingImage, row, scroll, template, text } from './items';

const mapLayerTour = template('mapLayerTour', [
  container(
    {},
    text('{{ title }}', {
      ...font('18@ms0.3', '24@ms0.3', 'CooperLtBT-Bold', '$colors-baseBrown'),
      textAlign: 'center',
      marginBottom: '8@vs',
    }),
    marketingImage('{{ image }}', [1116, 656, '279@s'], { borderRadius: '12@s' }),
    container(
      {},
      text('{{ text }}', {
        ...font('14@ms0.3', '20@ms0.3', 'Montserrat-Medium'),
        textAlign: 'center',
        marginVertical: '8@vs',
      }),
    ),
  ),
]);

const offlineOverlay = template('offlineOverlay', [
  scroll(
    { topInset: 'top' },
    { marginHorizontal: '@mediumLarge', marginTop: '24@vs' },
    container(
      { flex: 1, alignItems: 'center', marginHorizontal: '@mediumLarge', marginBottom: '16@vs' },
      container(
        { flex: 1, marginBottom: '180@vs' },
        marketingImage('the_quarvel_logo.png', [158, 44, '275@s']),
      ),
      row(
        { alignItems: 'center', marginBottom: '16@vs' },
        text("You're Offline", { ...font(24, 34, 'CooperLtBT-Bold'), textAlign: 'center' }),
      ),
      text('When you are back online, download the campground database for offline access.', {
        ...font(20, 30, 'Montserrat'),
        textAlign: 'center',
      }),
    ),
  ),
]);

const placeholder = template('placeholder', [
  container(
    { backgroundColor: '$colors-baseNeutral', width: '100%' },
    text('Marketing Placeholder', {
      fontSize: 16,
      lineHeight: 60,
      fontFamily: 'Montserrat-Medium',
      textAlign: 'center',
      color: '$colors-baseGrayLight',
    }),
  ),
]);

const isOpen = { params: { open: 'true' } };
const chevron = (name: string, open: string) =>
  action('select', { params: { open } }, [icon(name, '$colors-baseBrown', '14@s')]);

const orvoDiscountClubBanner = template('orvoDiscountClubBanner', [
  container(
    {
      backgroundColor: '$colors-baseNeutral',
      width: '100%',
      marginBottom: '20@s',
      paddingHorizontal: '16@s',
      paddingVertical: '12@s',
    },
    row(
      { alignItems: 'center' },
      marketingImage('{{ image }}', [160, 160, '49@s']),
      container({ flex: 1, paddingLeft: '12@s' }, text('{{ header }}', font(16, 24, 'Montserrat'))),
      filter({ comparator: isOpen, inverse: true }, chevron('chevronDown', 'true')),
      filter({ comparator: isOpen }, chevron('chevronUp', 'false')),
    ),
    filter(
      { comparator: isOpen },
      container({ marginTop: '8@s' }, text('{{ body }}', font(16, 24, 'Montserrat'))),
    ),
  ),
]);

const tip = (id: string, picture: string, target: string, kind: string, actionConfig?: object) =>
  template(id, [
    action(kind, actionConfig && { ...actionConfig }, [marketingImage(picture, ['2616', '992', '327@s'])], {
      eventID: 'marketing_welcome_spot',
      eventData: { target },
    }),
  ]);

/** The smaller cards: notices, banners and tips. */
export const cards = [
  mapLayerTour,
  offlineOverlay,
  placeholder,
  orvoDiscountClubBanner,
  tip('discountsOrvoTip', 'ORVOTIP_Discounts.png', 'marketing_welcome_tip_discounts_link', 'discountFilter'),
  tip('mapLayerOrvoTip', 'ORVOTIP_MapLayers.png', 'marketing_welcome_tip_map_layers_link', 'navigate', {
    stack: 'Search',
    screen: 'Search',
  }),
  tip(
    'tripPlannerOrvoTip',
    'ORVOTIP_TripPlanner.png',
    'orvo_upsell_welcome_tip_trip_planner_link',
    'navigate',
    { stack: 'Trips', screen: 'Trips' },
  ),
];
