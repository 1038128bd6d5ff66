import nameTable from './eventNameTable';
import { buildProperties } from './properties';

const campground = {
  id: '5',
  type: 'campgrounds',
  name: 'Pine Flat',
  regionName: 'Oregon',
  city: 'Bend',
  accommodationTypes: ['tent'],
  detailedCategory: 'rv_park',
  eligibleForScanning: true,
};
const campgroundBasics = { 'campground id': '5', 'campground name': 'Pine Flat', state: 'Oregon' };
const campgroundFacts = {
  ...campgroundBasics,
  'accommodation type': ['tent'],
  category: 'RV Park',
  'quarvel alerts eligible': true,
  city: 'Bend',
};

test.each<[event: string, params: Record<string, unknown>, properties: object]>([
  ['login_with_apple_click', {}, { 'sign in method': 'apple' }],
  ['sign_in_with_email', {}, { 'sign in method': 'email' }],
  ['account_cta_marketing_upsell', {}, { 'page name': 'Marketing Upsell', 'button name': 'Sign In' }],
  [
    'campground_view_event',
    { ...campground, partner: 'premium', bookingMethod: 'instant' },
    { ...campgroundFacts, 'campground booking type': 'instant', 'orvo discount program': 'weekday' },
  ],
  [
    'map_card_click',
    { ...campground, reservable: true, partner: 'gold' },
    { ...campgroundFacts, 'campground booking type': 'reservable', 'orvo discount program': 'gold' },
  ],
  [
    'map_list_click',
    { ...campground, reservable: false },
    {
      ...campgroundFacts,
      'campground booking type': 'first come first served',
      'orvo discount program': 'none',
    },
  ],
  [
    'map_card_click',
    { type: 'locationSearchResults', id: 'r1', locationId: 42, pinType: 'water' },
    { 'campground id': '42', category: 'Water Station', 'orvo discount program': 'none' },
  ],
  [
    'campground_view_event',
    { type: 'dumpStations', id: '6', city: 'Bend' },
    { 'campground id': '6', category: 'Dump Station', city: 'Bend' },
  ],
  [
    'campground_event_add_media_complete',
    { campgroundId: '5', type: 'campgrounds', mediaType: null },
    { 'campground id': '5', 'media type': null },
  ],
  ['search_query', { fromScreen: 'Join', query: 'Bend' }, {}],
  [
    'search_query',
    { fromScreen: 'Search', query: 'Bend', startDate: '2026-05-04' },
    { 'search location': 'map page', 'search text': 'Bend', 'date search': false },
  ],
  [
    'search_query',
    { fromScreen: 'Elsewhere', query: 'Bend', searchType: 'city', startDate: 'a', endDate: 'b' },
    {
      'search text': 'Bend',
      'search type': 'city',
      'date search': true,
      'check in date': 'a',
      'check out date': 'b',
    },
  ],
  [
    'campground_get_permit_click',
    { buttonName: 'Get', pageID: 'Campground Page View', campgroundCategory: 'rv_park2', campgroundID: 5 },
    { 'button name': 'Get', 'page name': 'Campground Page View', 'campground category': 'Rv Park 2' },
  ],
  [
    'quarvel_alert_map_card_banner_view',
    { campgroundName: 'Pine Flat', pinType: 'public' },
    { 'campground name': 'Pine Flat', 'campground pin type': 'Public Campground' },
  ],
  [
    'marketing_screen_view',
    {
      pageID: 'tour',
      pageVariant: 'a',
      source: 'app_open',
      audience: ['all'],
      experiment: { experimentId: 7, audienceType: 'none', pageId: 'other' },
      navigationParams: '{"pageSource":"menu"}',
    },
    {
      'page id': 'other',
      'page variant': 'a',
      'experiment id': 7,
      'page source': 'menu',
      'last event trigger': 'app_open',
      'audience type': ['all'],
    },
  ],
  [
    'reservation_start',
    { checkIn: 'a', partner: 'premium' },
    { 'check in date': 'a', 'orvo discount program': 'premium' },
  ],
  ['share_list_model', { shareTarget: '' }, {}],
  ['map_layer_blm_click', { name: 'BLM' }, { 'public land map': 'BLM' }],
  ['map_layer_search_click', { name: 'Default' }, { 'map layer type': 'Default' }],
  ['map_layer_att_click', { name: 'AT&T' }, { 'cell service type': 'AT&T' }],
  ['map_layer_trip_click', { name: 'Trip' }, {}],
  [
    'search_filter_changed',
    { key: 'all', value: 1, panelSource: 'map' },
    { 'filter name': 'Discounts', 'filter value': 1, 'filter location': 'map' },
  ],
  ['search_filter_changed', { key: 3, value: 1 }, {}],
  [
    'explore_map_click',
    { freeCampingCollection: true },
    { 'button name': 'Explore Map', 'page name': 'Campground Page', 'free camping collection': true },
  ],
  [
    'drive_time_selection',
    { pageName: 'p', locationsCount: null, filtersApplied: 0, startPoint: 'Bend' },
    { 'page name': 'p', 'locations count': null, 'start point': 'Bend' },
  ],
  [
    'edit_location_click',
    { locationType: 'waterStations', editType: 'flag', clickLabel: 'Next' },
    { 'location type': 'Water Station', 'edit type': 'Report', 'click label': 'Next' },
  ],
  ['map_pin_click', { pinType: 'unknown', grayPin: false }, { 'gray pin': false }],
  ['add_review_cta_click', { pageName: 'p', eventType: 'user_click' }, { 'page name': 'p' }],
  ['my_quarvel_alerts_page_view', { anything: 1 }, {}],
])('%s %j', (event, params, properties) => {
  expect(nameTable).toHaveProperty(event);
  expect(buildProperties(event, params)).toEqual(properties);
});

test('a marketing page with unreadable parameters is left out', () => {
  expect(() => buildProperties('marketing_screen_view', { navigationParams: '{' })).toThrow(SyntaxError);
});
