import type { GlyphName } from '../../../src/components/icon/glyphs';
import { lantern } from './brandMark';
import {
  box,
  circle,
  join,
  line,
  mdi,
  outline,
  place,
  polygon,
  ring,
  type Shape,
  slashed,
  withPlus,
} from './shapes';

const bolt = (digits: [string, string]) =>
  join(
    place(mdi('lightning-bolt'), 0.52, 5.8, -0.6),
    place(mdi(`numeric-${digits[0]}`), 1.05, -4.3, 5.7),
    place(mdi(`numeric-${digits[1]}`), 1.05, 3.7, 5.7),
  );

const logEnd = (x: number, y: number) => join(ring(x, y, 4.6, 1.5), circle(x, y, 1.4));
const logs = () => join(logEnd(6.6, 17), logEnd(17.4, 17), logEnd(12, 7.6));

const driveway = () =>
  join(
    box(2, 2, 2.2, 20, 1),
    box(19.8, 2, 2.2, 20, 1),
    line('M12 20.5V5', 2.4),
    line('M7 9.5L12 4.5L17 9.5', 2.4),
  );

const dumpStation = () =>
  join(
    place(mdi('caravan'), 0.95, 0.2, -4.4),
    line('M7.6 15.6V18.4', 1.8),
    polygon([4.2, 17.6], [11, 17.6], [7.6, 21]),
    box(2, 21.6, 20, 1.6, 0.6),
  );

const pavilion = () =>
  join(
    polygon([12, 3], [23, 10.4], [23, 12], [1, 12], [1, 10.4]),
    box(3.6, 11, 2, 11),
    box(18.4, 11, 2, 11),
    box(7.6, 16, 8.8, 1.8, 0.5),
    box(9.2, 17, 1.6, 5),
    box(13.2, 17, 1.6, 5),
  );

const wallTent = () =>
  polygon([12, 2.4], [22.6, 10.4], [20.6, 10.4], [20.6, 19], [3.4, 19], [3.4, 10.4], [1.4, 10.4])
    .subtract(polygon([12, 8.6], [15.6, 19], [8.4, 19]))
    .unite(box(1.4, 20.2, 21.2, 1.8, 0.6));

const teepee = () =>
  join(line('M10 1.8L12 5.2L14 1.8', 1.4), polygon([12, 4], [21.4, 22], [2.6, 22])).subtract(
    polygon([12, 13], [15, 22], [9, 22]),
  );

const yurt = () =>
  join(
    box(9.8, 3, 4.4, 2.2, 0.8),
    polygon([9.2, 5.8], [14.8, 5.8], [22.4, 11.4], [1.6, 11.4]),
    box(3, 12.4, 18, 8.8, 0.8),
  ).subtract(box(9.6, 14.2, 4.8, 7));

const triangleTent = () =>
  polygon([12, 3.4], [22.8, 20.6], [1.2, 20.6]).subtract(polygon([12, 11], [16, 20.6], [8, 20.6]));

const tentAndRv = () =>
  join(
    place(mdi('rv-truck'), 0.74, 6.6, -1.8),
    place(triangleTent(), 0.6, -0.4, 9.9),
    box(15, 20.3, 8.4, 1.9, 0.6),
  );

const stream = (x: number) =>
  `M${x + 5} 2C${x + 5} 8 ${x - 3} 7 ${x - 3} 12C${x - 3} 17 ${x + 5} 16 ${x + 5} 22`;

/** The route with its pins as outlines, the unfocused twin of the filled one. */
const routeOutline = () =>
  join(
    ring(6, 18, 3.6, 1.5),
    ring(6, 6, 3.6, 1.5),
    line('M6 10.6V13.4', 1.5),
    line('M10.6 18H13.4', 1.5),
    outline('M18 12.5c-2-2.6-3.9-4.6-3.9-6.9a3.9 3.9 0 0 1 7.8 0c0 2.3-1.9 4.3-3.9 6.9z').subtract(
      outline('M18 9.9c-1.4-1.7-2.3-3-2.3-4.3a2.3 2.3 0 0 1 4.6 0c0 1.3-.9 2.6-2.3 4.3z'),
    ),
    ring(18, 18, 3.6, 1.5),
  );

const wordMark = () =>
  join(
    ring(7, 12, 5.6, 2.6),
    line('M16 17V8.4', 2.6),
    line('M16 11.5C16 8.8 18 7.8 20.5 7.8', 2.6),
    line('M24.4 7.8L28.8 16.2L33.2 7.8', 2.6),
    ring(41, 12, 5.6, 2.6),
  );

/** What each glyph draws: the name of a Material Design icon, or a drawing of our own. */
export const drawings: Record<GlyphName, string | (() => Shape)> = {
  ada_access_available: 'wheelchair',
  ada_access_not_available: () => slashed(mdi('wheelchair')),
  add_campground: () => withPlus(place(triangleTent(), 0.92, 0, 2.6)),
  add_fuel: () => withPlus(place(mdi('gas-station'), 0.92, -1.4, 2)),
  add_waypoint: 'map-marker-plus-outline',
  add_pin: 'map-marker-plus',
  alcohol_allowed_available: 'glass-mug-variant',
  alcohol_allowed_not_available: 'glass-mug-variant-off',
  alert: 'alert',
  alert_bell: 'bell',
  alerts_tab: 'bell-outline',
  amp_available1: () => bolt(['5', '0']),
  amp_not_available1: () => slashed(bolt(['5', '0'])),
  amp_available: () => bolt(['3', '0']),
  amp_not_available: () => slashed(bolt(['3', '0'])),
  arrow_right: 'arrow-right',
  arrows_select: 'unfold-more-horizontal',
  backpacker: 'bag-personal',
  icon_big_rig: 'truck-trailer',
  bigrig_available: 'truck-trailer',
  boat_in: 'sail-boat',
  cabin: 'cabin-a-frame',
  calendar: 'calendar',
  camera: 'camera',
  car: 'car',
  join_our_team: 'handshake',
  check: 'check',
  chevron_down: 'chevron-down',
  chevron_left: 'chevron-left',
  chevron_right: 'chevron-right',
  chevron_up: 'chevron-up',
  clock: 'clock-outline',
  close_x: 'close',
  downloaded: 'cloud-check',
  contest_map: 'map-marker-star',
  contest_photo: 'image',
  contest_review: 'comment-text',
  contests: 'trophy',
  contest_share: 'share-variant',
  contest_video: 'video',
  copy_coordinates: 'content-copy',
  custom_available: 'check-circle-outline',
  customize: 'tune',
  details: 'text-box-outline',
  discounts: 'tag',
  dispersed: 'pine-tree',
  download: 'download',
  drag: 'drag',
  drag_handle: 'drag-horizontal',
  drinking_water_available: 'water-pump',
  drinking_water_not_available: 'water-pump-off',
  drive_in: 'car-side',
  'pull-through_driveway_available': driveway,
  'pull-through_driveway_not_available': () => slashed(driveway()),
  quarvel: lantern,
  edit: 'pencil',
  electrical_hookups_available: 'power-plug',
  electrical_hookups_not_available: 'power-plug-off',
  envelope: 'email',
  exclamation: 'exclamation',
  explore_active: 'compass',
  explore: 'compass-outline',
  export_map: 'export-variant',
  eye: 'eye',
  facebook: 'facebook',
  filter: 'filter-variant',
  find: 'map-search',
  fires_allowed: 'campfire',
  fires_not_allowed: () => slashed(mdi('campfire')),
  firewood_available: logs,
  firewood_not_available: () => slashed(logs()),
  report: 'flag',
  gas: 'gas-station',
  fuel_price: () =>
    join(
      place(mdi('gas-station'), 0.92, -1.4, 2).subtract(circle(19, 6, 6.4)),
      place(mdi('currency-usd'), 0.62, 11.8, -1.2),
    ),
  full_screen: 'fullscreen',
  generator: 'engine',
  gift: 'gift',
  google_maps: 'google-maps',
  group: 'account-group',
  hamburger: 'menu',
  heart: 'heart',
  heartActive: 'heart-outline',
  hike_in: 'hiking',
  home: 'home-outline',
  home_fill: 'home',
  equestrian: 'horse',
  info_circle: 'information',
  tooltip: 'information-outline',
  instagram: 'instagram',
  instant_book: 'lightning-bolt',
  lake: 'waves',
  laundry: 'washing-machine',
  layers: 'layers',
  link: 'link-variant',
  list: 'format-list-bulleted',
  loading: 'loading',
  location_arrow: 'navigation-variant',
  location_pin: 'map-marker',
  lock: 'lock-outline',
  lock_filled: 'lock',
  map: 'map-outline',
  map_fill: 'map',
  market_available: 'store',
  market_not_available: 'store-off',
  max_length_not_available: () => slashed(mdi('arrow-expand-horizontal')),
  max_length_available: 'arrow-expand-horizontal',
  minus: 'minus',
  mobile_service_available: 'signal-cellular-3',
  mobile_service_not_available: 'signal-off',
  ellipsis_horizontal: 'dots-horizontal',
  note_pin: 'note-text',
  ocean: () => join(place(mdi('waves'), 1, 0, 6).subtract(box(0, 22.6, 24, 9)), ring(12, 7, 4.4, 2.2)),
  open_in_new_window: 'open-in-new',
  pets_allowed: 'paw',
  pets_not_allowed: 'paw-off',
  phone: 'phone',
  phone_service_available: 'cellphone',
  phone_service_not_available: 'cellphone-off',
  picnic_table_available: 'table-picnic',
  picnic_table_not_available: () => slashed(mdi('table-picnic')),
  pause: 'pause',
  plus: 'plus',
  orvo: wordMark,
  profile_active: 'account',
  profile: 'account-outline',
  propane: 'propane-tank',
  pull_behind: 'caravan',
  replace: 'swap-horizontal',
  reservable_available: 'calendar-check',
  reservable_not_available: 'calendar-remove',
  resume: 'play',
  review: 'comment-text-outline',
  review_bubble: 'comment-text',
  ringing_bell: 'bell-ring',
  river: () => join(line(stream(5.5), 2), line(stream(11), 2), line(stream(16.5), 2)),
  road_sign: 'sign-direction',
  icon_rv: 'rv-truck',
  sanitary_dump_available: dumpStation,
  sanitary_dump_not_available: () => slashed(dumpStation()),
  magnifying_glass: 'magnify',
  magnifying_glass_thin: () => join(ring(9.5, 9.5, 6.5, 1.3), line('M14.4 14.4L20.2 20.2', 1.3)),
  search_this_area: 'map-search-outline',
  search_to_add: 'magnify-plus-outline',
  settings: 'cog',
  sewer_hookups_available: 'pipe',
  sewer_hookups_not_available: () => slashed(mdi('pipe')),
  scissors: 'content-cut',
  share: 'share-variant',
  shelter: pavilion,
  showers_available: 'shower-head',
  showers_not_available: () => slashed(mdi('shower-head')),
  silence_bell: 'bell-off',
  sort: 'sort',
  tent_rv: tentAndRv,
  star: 'star',
  teepee,
  tent: 'tent',
  tent_cabin: wallTent,
  tent_triangle: triangleTent,
  toilets_available: 'toilet',
  toilets_not_available: () => slashed(mdi('toilet')),
  trash_available: 'trash-can',
  trash_can: 'trash-can-outline',
  trash_not_available: 'delete-off',
  tree: 'tree',
  trip_active: 'map-marker-path',
  trip: routeOutline,
  icon_trip_car: 'car',
  trips_vehicle: 'rv-truck',
  icon_trip_motorcycle: 'motorbike',
  icon_trip_rv: 'rv-truck',
  twitter: 'twitter',
  unlock: 'lock-open-outline',
  unlock_filled: 'lock-open',
  walk_in: 'walk',
  water_hookups_available: 'water',
  water_hookups_not_available: 'water-off',
  web: 'web',
  wifi_available: 'wifi',
  wifi_not_available: 'wifi-off',
  yurt,
  general_settings: 'cog-outline',
  refresh: 'refresh',
};
