// Event names as they reach the outlets. Names that end in "Prefix" are completed by their senders.

// Prefixes
export const campgroundEventPrefix = 'campground_event_';
/**
 * Completed with a sign-up method. In the product name table join_with_email counts as a finished
 * sign-up, while join_with_email_click counts as the start of one.
 */
export const joinedEventPrefix = 'join_with_';
/**
 * The product name table has rows for these names with "_click" at their end, and counts them as
 * the start of a sign-up. login_with_google by itself has no row there, so product analytics does
 * not get it.
 */
export const loginEventPrefix = 'login_with_';
export const mapLayerEventPrefix = 'map_layer_';
export const reservationEventPrefix = 'reservation_';
/**
 * Also used on the receiving side: amplitudeMiddleware puts it before the screen_class of a route
 * change, so "lists" is looked up as screen_view_lists.
 */
export const screenViewPrefix = 'screen_view_';
export const shareEventPrefix = 'share_';
export const signedInEventPrefix = 'sign_in_with_';

// App, navigation and session
export const sessionInitEvent = 'session_initialized';
/**
 * Its row in the product name table holds the do-not-send marker. A route change reaches product
 * analytics under the name of its screen instead, provided that screen has a row.
 */
export const routeChangeEvent = 'route_change';
export const blanketScreenView = 'blanket_app_screen_view';
export const blanketAppClick = 'blanket_app_click';
export const appNavigationClickEvent = 'app_navigation_click_event';
export const appDrawerView = 'app_drawer_view';
export const errorScreenViewEvent = 'error_screen_view';
/**
 * Has a row in the product name table like any feature event, and takes its event and logging
 * parameters along as properties.
 */
export const debug = 'debug';

// Accounts
export const accountSignUpErrorEvent = 'account_sign_up_error';

// Permissions
export const locationPermissionShown = 'location_permission_shown';
export const locationPermissionGranted = 'location_permission_granted';
export const locationPermissionDenied = 'location_permission_denied';
export const pushOptInRequestShown = 'notification_permission_shown';
/**
 * Besides being tracked, this answer and the denied one set the user's push notification status,
 * with the product name of the event as the value.
 */
export const pushOptInRequestGranted = 'notification_permission_granted';
export const pushOptInRequestDenied = 'notification_permission_denied';

// Satisfaction survey
export const npsSurveyShown = 'nps_survey_shown';
export const npsSurveyComplete = 'nps_survey_complete';
export const npsSurveyAppStoreRatingClick = 'nps_survey_app_store_rating_click';

// Search and map
export const userSearchEvent = 'search_query';
export const searchThisAreaEvent = 'search_this_area';
export const datesSelected = 'dates_selected';
export const searchFilterChangedEvent = 'search_filter_changed';
/**
 * The suffix is already part of the value, so the row for this name is keyed by it as it stands; a
 * second "_click" would miss that row.
 */
export const mapLayersPanelOpen = 'map_layers_panel_open_click';
export const mapPinClickEvent = 'map_pin_click';
export const mapCardClickEvent = 'map_card_click';
export const mapListOpenEvent = 'map_list_open';
export const mapListClickEvent = 'map_list_click';
/**
 * The reported button name is derived from this text: cut at "_click" and put in title case it
 * reads "Explore Map". A new value here therefore changes a property as well as the event.
 */
export const exploreMapClickEvent = 'explore_map_click';
export const driveTimeMapButtonClickEvent = 'drive_time_map_button_click_event';
export const driveTimeSelection = 'drive_time_selection';
export const driveTimeChangeStartPointClick = 'drive_time_change_start_point_click';

// Campground pages
export const campgroundViewEvent = 'campground_view_event';
/**
 * Has no "_click" of its own. The name table and the property builders are keyed by
 * add_review_cta_click, so the bare name finds no row; the same goes for the media name below.
 */
export const addReviewCTA = 'add_review_cta';
export const addMediaCTA = 'add_media_cta';
export const campgroundGetPermitClick = 'campground_get_permit_click';
export const detourCardClickEvent = 'detour_card_click';

// Reviews and media
export const campgroundReviewStartEvent = 'campground_event_new_review_start';
/**
 * The beginning is spelled out rather than taken from campgroundEventPrefix, so changing that
 * prefix leaves this name as it is.
 */
export const campgroundReviewCompleteEvent = 'campground_event_new_review_complete';
export const campgroundMediaAddCompleteEvent = 'campground_event_add_media_complete';

// Lists
export const addListItemEvent = 'list_item_add';
/**
 * Same text as shareEventPrefix followed by "list_model". The name table has a row for this one
 * share target, so a share_ name with another ending stays out of product analytics.
 */
export const listShareEvent = 'share_list_model';

// Trips
export const newRoadTripStartEvent = 'new_road_trip_start';
export const roadTripCompleteEvent = 'road_trip_complete';
export const roadTripClickEvent = 'road_trip_click';

// Offline maps
export const newOfflineMapStartEvent = 'new_offline_map_start';
export const downloadOfflineMapCompleteEvent = 'download_map_complete';

// Location contributions
export const campgroundAddStartEvent = 'campground_event_new_campground_start';
export const campgroundAddCompleteEvent = 'campground_event_new_campground_complete';
export const locationAddStart = 'location_add_start';
export const locationAddTypeClick = 'location_add_type_click';
export const locationAddDeclareManager = 'location_add_declare_manager';
export const locationAddNameView = 'location_add_name_view';
export const locationAddAlreadyListedView = 'location_add_already_listed_view';
export const locationAddLocationMapView = 'location_add_location_map_view';
export const locationAddDetailsView = 'location_add_location_details_view';
export const locationAddComplete = 'location_add_complete';
export const addLocationUnsavedChangesWarning = 'add_location_unsaved_changes_warning';
export const editLocationStart = 'edit_location_start';
export const editLocationClick = 'edit_location_click';
export const editLocationView = 'edit_location_view';
export const editLocationComplete = 'edit_location_complete';
export const editLocationUnsavedChangesWarning = 'edit_location_unsaved_changes_warning';

// Availability alerts
export const quarvelAlertsCampgroundCtaClick = 'campground_quarvel_alerts_callout_press';
/**
 * The value says "alert" in the singular, unlike the alert names after it. Tables keyed by the
 * constant would follow a change of the text, but whatever holds the literal text would not.
 */
export const quarvelAlertsMapCardBannerView = 'quarvel_alert_map_card_banner_view';
export const quarvelAlertsSearchClick = 'quarvel_alerts_search_click';
export const myQuarvelAlertsPageView = 'my_quarvel_alerts_page_view';
export const quarvelAlertsCtaClick = 'quarvel_alerts_cta_click';
export const quarvelAlertsSearchLocationView = 'quarvel_alerts_search_location_view';
export const quarvelAlertsSelectCampgroundsView = 'quarvel_alerts_select_campground_view';
export const quarvelAlertsSelectArrivalDateView = 'quarvel_alerts_select_arrival_date_view';
export const quarvelAlertsSelectNightsView = 'quarvel_alerts_select_nights_view';
export const quarvelAlertsAddPhoneView = 'quarvel_alerts_add_phone_view';
export const quarvelAlertsReviewScanView = 'quarvel_alerts_review_scan_view';
export const quarvelAlertsConfirmationView = 'quarvel_alerts_confirmation_view';

// Reservations
export const reservationStartEvent = 'reservation_start';
export const reservationSiteSelectedEvent = 'reservation_site_selected';
/**
 * Marks a finished step, as the payment event below does, although the text does not say so: their
 * product names end in "Complete".
 */
export const reservationGuestInfoDoneEvent = 'reservation_guest_info';
export const reservationPaymentDoneEvent = 'reservation_payment';
export const reservationCompleteEvent = 'reservation_complete';

// Marketing, ads and benefits
export const marketingPageViewEvent = 'marketing_page_view';
/**
 * Marketing screens and marketing pages go separate ways: this event has a product name, while
 * marketing_page_view has no row and is the one adjustMiddleware tracks with the ClickAd token.
 */
export const marketingScreenViewEvent = 'marketing_screen_view';
export const adScreenView = 'ad_screen_view';
export const adScreenClick = 'ad_screen_click';
/**
 * Its product name is on the list that amplitudeMiddleware flushes right after tracking, so the
 * event does not wait for a later upload.
 */
export const tmobileLearnMoreClickEvent = 'tmobile_learn_more_click';
export const featureCardClickEvent = 'feature_card_click';
