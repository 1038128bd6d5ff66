/*
 * Translates raw event names into the names product analytics shows, and tells for a few events
 * which screen and button they belong to. amplitudeMiddleware consults the main table first, and a
 * missing row or the do-not-send marker ends the matter there; the builders use the smaller tables
 * afterwards to fill in properties. Keys are computed from the shared event names when the module
 * loads, so a row follows its constant if the text changes. Several raw names may lead to one
 * product name, so the table cannot be read backwards.
 */
import * as names from '../../eventNames';
import { DEV_TRACKING_EVENT_DO_NOT_SEND } from '../../tracking/constants';

/**
 * Short names for the parts that the table completes into keys. The ending matters: `${join}email`
 * is join_with_email, a completed sign-up, while `${join}email_click` is the press that starts
 * one. The two addReviewCTA and addMediaCTA names and the campground alert name are here because
 * their rows need "_click" added; a constant such as mapCardClickEvent already ends in it and is
 * used whole.
 */
const {
  addMediaCTA,
  addReviewCTA,
  joinedEventPrefix: join,
  loginEventPrefix: logIn,
  mapLayerEventPrefix: layer,
  quarvelAlertsCampgroundCtaClick,
  screenViewPrefix: screen,
  signedInEventPrefix: signIn,
} = names;

/**
 * One product name meant for account calls to action in general. It does not say which one was
 * pressed; that is told by the page name and button name, which handleAccountCtaClickEvent looks
 * up by the raw event name.
 */
export const ACCOUNT_CTA_CLICK = 'Account CTA Click';
/**
 * Key of a row in three tables: the product name, the screen and the button. A further call to
 * action needs all three. Without the first the event is not sent at all; without one of the
 * others it is sent, but lacks its page name or button name.
 */
const ACCOUNT_CTA_MARKETING = 'account_cta_marketing_upsell';

/**
 * Which events reach product analytics, and under which product names. An event without a row stays out.
 * Names of touchables arrive with "_click" at their end.
 */
const amplitudeEventNameTable: Readonly<Record<string, string>> = {
  // Accounts and first open
  [`${signIn}email`]: 'Account Sign In Complete',
  [`${signIn}apple`]: 'Account Sign In Complete',
  [`${signIn}google`]: 'Account Sign In Complete',
  [`${signIn}facebook`]: 'Account Sign In Complete',
  [`${join}email_click`]: 'Account Sign Up Start',
  [`${logIn}google_click`]: 'Account Sign Up Start',
  [`${logIn}facebook_click`]: 'Account Sign Up Start',
  [`${logIn}apple_click`]: 'Account Sign Up Start',
  [`${join}email`]: 'Account Sign Up Complete',
  [`${join}google`]: 'Account Sign Up Complete',
  [`${join}facebook`]: 'Account Sign Up Complete',
  [`${join}apple`]: 'Account Sign Up Complete',
  [names.accountSignUpErrorEvent]: 'Account Sign Up Error',
  [ACCOUNT_CTA_MARKETING]: ACCOUNT_CTA_CLICK,
  [names.sessionInitEvent]: 'First App Open',
  [names.featureCardClickEvent]: 'Feature Card Click',

  // Screens, navigation and app-wide clicks
  [names.routeChangeEvent]: DEV_TRACKING_EVENT_DO_NOT_SEND,
  [`${screen}search`]: 'Map Search Page View',
  [`${screen}trip_wizard`]: 'Road Trip Page View',
  [`${screen}lists`]: 'Lists Page View',
  [`${screen}offline_areas`]: 'Offline Maps Page View',
  [`${screen}welcome`]: 'Homepage Page View',
  [names.blanketScreenView]: 'App Screen View',
  [names.blanketAppClick]: 'App Click',
  [names.appNavigationClickEvent]: 'App Navigation Click',
  [names.appDrawerView]: 'App Drawer View',
  [names.errorScreenViewEvent]: 'Error Screen View',
  [names.marketingScreenViewEvent]: 'Marketing Screen View',
  [names.adScreenView]: 'Ad Screen View',
  [names.adScreenClick]: 'Ad Screen Click',
  [names.debug]: 'Debug',

  // Search and map
  [names.userSearchEvent]: 'Campground Search',
  [names.searchThisAreaEvent]: 'Search This Area Click',
  search_filters_search_click: 'Map Filter Open',
  [names.searchFilterChangedEvent]: 'Filter Select',
  [names.datesSelected]: 'Dates Selected',
  free_camping_map_filter_open_orvo_click: 'Free Camping Map Filter Open',
  drive_time_map_filter_open_click: 'Drive Time Map Filter Open',
  [names.mapPinClickEvent]: 'Map Pin Click',
  [names.mapCardClickEvent]: 'Map Card Click',
  [names.mapListOpenEvent]: 'Map List Open',
  [names.mapListClickEvent]: 'Map List Click',
  [names.mapLayersPanelOpen]: 'Maps Tab Open',
  [`${layer}search_click`]: 'Map View Click',
  [`${layer}satellite_click`]: 'Map View Click',
  [`${layer}blm_click`]: 'Public Lands Map Click',
  [`${layer}usfs_click`]: 'Public Lands Map Click',
  [`${layer}verizon_click`]: 'Cell Service Map Click',
  [`${layer}att_click`]: 'Cell Service Map Click',
  [`${layer}tmobile_click`]: 'Cell Service Map Click',
  [`${layer}offline_click`]: 'Offline Maps Click',
  [`${layer}trip_click`]: 'Road Trip Click',
  [names.driveTimeMapButtonClickEvent]: 'Drive Time Map Button Click',
  [names.driveTimeSelection]: 'Drive Time Selection',
  [names.driveTimeChangeStartPointClick]: 'Drive Time Change Start Point Click',
  [names.exploreMapClickEvent]: 'Explore Map Click',

  // Campground pages and contributions
  [names.campgroundViewEvent]: 'Campground Page View',
  [`${addReviewCTA}_click`]: 'Add Review CTA Click',
  [`${addMediaCTA}_click`]: 'Add Media CTA Click',
  [names.campgroundGetPermitClick]: 'Get Permit Click',
  [names.detourCardClickEvent]: 'Detour Card Click',
  [names.tmobileLearnMoreClickEvent]: 'Tmobile Learn More Click',
  [names.campgroundReviewStartEvent]: 'Add Review Start',
  [names.campgroundReviewCompleteEvent]: 'Add Review Complete',
  [names.campgroundMediaAddCompleteEvent]: 'Add Media Complete',
  [names.campgroundAddStartEvent]: 'Add Campground Start',
  [names.campgroundAddCompleteEvent]: 'Add Campground Complete',
  [names.locationAddStart]: 'Add Location Start',
  [names.locationAddTypeClick]: 'Add Location Type Click',
  [names.locationAddDeclareManager]: 'Add Location Declare Manager',
  [names.locationAddNameView]: 'Add Location Name View',
  [names.locationAddAlreadyListedView]: 'Add Location Already Listed View',
  [names.locationAddLocationMapView]: 'Add Location Map View',
  [names.locationAddDetailsView]: 'Add Location Details View',
  [names.locationAddComplete]: 'Add Location Complete',
  [names.addLocationUnsavedChangesWarning]: 'Add Location Unsaved Changes Warning',
  [names.editLocationStart]: 'Edit Location Start',
  [names.editLocationClick]: 'Edit Location Click',
  [names.editLocationView]: 'Edit Location View',
  [names.editLocationComplete]: 'Edit Location Complete',
  [names.editLocationUnsavedChangesWarning]: 'Edit Location Unsaved Changes Warning',

  // Lists, road trips and offline maps
  [names.addListItemEvent]: 'Campground Saved to List',
  [names.listShareEvent]: 'List Shared',
  [names.newRoadTripStartEvent]: 'New Road Trip Start',
  [names.roadTripCompleteEvent]: 'Road Trip Complete',
  [names.roadTripClickEvent]: 'Road Trip Click',
  [names.newOfflineMapStartEvent]: 'New Offline Map Start',
  [names.downloadOfflineMapCompleteEvent]: 'Offline Map Complete',

  // Bookings
  [names.reservationStartEvent]: 'Booking CTA Click',
  [names.reservationSiteSelectedEvent]: 'Booking Site Select Complete',
  [names.reservationGuestInfoDoneEvent]: 'Booking Guest Detail Complete',
  [names.reservationPaymentDoneEvent]: 'Booking Payment Info Complete',
  [names.reservationCompleteEvent]: 'Booking Complete',

  // Availability alerts
  [names.quarvelAlertsSearchClick]: 'Quarvel Alerts Search Click',
  [names.myQuarvelAlertsPageView]: 'My Quarvel Alerts Page View',
  [names.quarvelAlertsSearchLocationView]: 'Quarvel Alerts Search Location View',
  [names.quarvelAlertsSelectCampgroundsView]: 'Quarvel Alerts Select Campgrounds View',
  [names.quarvelAlertsSelectArrivalDateView]: 'Quarvel Alerts Select Arrival Date View',
  [names.quarvelAlertsSelectNightsView]: 'Quarvel Alerts Select Nights View',
  [names.quarvelAlertsAddPhoneView]: 'Quarvel Alerts Add Phone View',
  [names.quarvelAlertsReviewScanView]: 'Quarvel Alerts Review Scan View',
  [names.quarvelAlertsConfirmationView]: 'Quarvel Alerts Confirmation View',
  [names.quarvelAlertsCtaClick]: 'Quarvel Alerts CTA Click',
  [`${quarvelAlertsCampgroundCtaClick}_click`]: 'Quarvel Alerts CTA Click',
  [names.quarvelAlertsMapCardBannerView]: 'Quarvel Alerts Map Card Banner View',

  // Permissions and satisfaction survey
  [names.pushOptInRequestShown]: 'Push Opt In Request Shown',
  [names.pushOptInRequestGranted]: 'Push Opt In Request Granted',
  [names.pushOptInRequestDenied]: 'Push Opt In Request Denied',
  [names.locationPermissionShown]: 'Location Permissions Request Shown',
  [names.locationPermissionGranted]: 'Location Permissions Request Granted',
  [names.locationPermissionDenied]: 'Location Permissions Request Denied',
  [names.npsSurveyShown]: 'NPS Survey Shown',
  [names.npsSurveyComplete]: 'NPS Survey Complete',
  [names.npsSurveyAppStoreRatingClick]: 'NPS Survey App Store Rating Click',
};

/**
 * Rows are found by the exact text of the event, with no fallback to a prefix:
 * map_layer_search_click has a row, map_layer_search has none. Being a plain object, the table
 * also answers to inherited names such as "toString", so a reader should check for an own property
 * first, as findName in amplitudeMiddleware does. Readonly is a compile-time rule; at run time all
 * importers share this one object.
 */
export default amplitudeEventNameTable;

/**
 * Screen of a click, decided by the event name and not by a parameter. handleExploreMapClickEvent
 * reads it and puts an empty string where there is no entry, so a forgotten entry shows up as a
 * blank page name and not as an error.
 */
export const eventsToScreenMapping: Readonly<Record<string, string>> = {
  [names.exploreMapClickEvent]: 'Campground Page',
};

/**
 * Looked up with the raw event name. The product name would not do as a key, because every account
 * call to action given "Account CTA Click" would then end up on the same screen.
 */
export const accountCtaEventsToScreenMapping: Readonly<Record<string, string>> = {
  [ACCOUNT_CTA_MARKETING]: 'Marketing Upsell',
};

/**
 * Goes together with the screen table above and uses the same keys. For
 * account_cta_marketing_upsell the two give the page "Marketing Upsell" and the button "Sign In".
 * There is no default: an event found in one table but not in the other is reported with half of
 * the pair.
 */
export const accountCtaEventsToButtonNameMapping: Readonly<Record<string, string>> = {
  [ACCOUNT_CTA_MARKETING]: 'Sign In',
};
