/*
 * Pairs raw event names with the builders of their properties. copy turns a small table into a
 * builder while the module loads; the parameters are read later, when that builder is called, so
 * one builder can serve several events without carrying data between them. Rows with a function of
 * their own translate a value or leave out an empty one. Keys have to match the event as it
 * arrives, with "_click" where a touchable adds it.
 */
import { categoryMapping, editTypeMap, generalLocationTypeMap } from '@/utils/campgrounds';
import * as names from '../../eventNames';
import type { Builder } from './builders';

/** Each property, with the parameter whose value it takes unchanged. */
const copy =
  (sources: Record<string, string>): Builder =>
  (params) =>
    Object.fromEntries(Object.entries(sources).map(([property, source]) => [property, params[source]]));

/**
 * Given { roadTripType: 'weekend' } this returns { 'road trip type': 'weekend' }. A missing
 * parameter gives undefined, which leaves the property out.
 */
const roadTrip = copy({ 'road trip type': 'roadTripType' });
const pageName = copy({ 'page name': 'pageName' });
/**
 * Kept as a plain table, like route below, so that both can be spread into one copy call: the app
 * click adds two more entries to them, the screen view takes just the two.
 */
const screen = { 'screen name': 'screenName', 'screen title': 'screenTitle' };
const route = { 'route params': 'routeParams', 'route path': 'routePath' };
const click = { 'button name': 'buttonName', 'click label': 'clickLabel', 'page name': 'pageName' };

/**
 * Serves the view, unsaved-changes and complete events as it is; the click event spreads its
 * result and adds a label.
 */
const editLocation: Builder = ({ locationType, editType }) => ({
  'location type': generalLocationTypeMap(locationType),
  'edit type': editTypeMap(editType),
});

/** Events whose properties are little more than copies of their parameters. */
export const copiedProperties: Record<string, Builder> = {
  [names.appDrawerView]: copy({ 'screen name': 'drawerName' }),
  [names.addListItemEvent]: copy({ 'campground id': 'campgroundId' }),
  [names.newRoadTripStartEvent]: roadTrip,
  [names.roadTripCompleteEvent]: roadTrip,
  [names.roadTripClickEvent]: copy(click),
  [names.mapLayersPanelOpen]: copy({ 'icon dot displayed': 'iconDotDisplayed' }),
  // The pin type is translated, not copied. String() makes a key of whatever arrives, and a type
  // without a mapping leaves the property out.
  [names.mapPinClickEvent]: ({ pinType, grayPin }) => ({
    'pin type': categoryMapping[String(pinType)],
    'gray pin': grayPin,
  }),
  [names.datesSelected]: copy({ 'check in date': 'checkInDate', 'check out date': 'checkOutDate' }),
  [names.errorScreenViewEvent]: copy({ 'screen name': 'screenName' }),
  // The ids are copied even when empty, whereas an empty originType becomes undefined and is left
  // out.
  [names.detourCardClickEvent]: (params) => ({
    'origin campground id': params.originCampgroundId,
    'destination campground id': params.destinationCampgroundId,
    'detour id': params.detourId,
    'origin type': params.originType || undefined,
  }),
  [names.blanketAppClick]: copy({
    ...screen,
    ...route,
    'click label': 'clickLabel',
    'click type': 'clickType',
  }),
  [names.blanketScreenView]: copy({ ...screen, ...route }),
  [names.locationAddTypeClick]: copy({ 'location type': 'locationType' }),
  [names.npsSurveyComplete]: copy({
    'nps score': 'npsScore',
    'survey feedback included': 'surveyFeedbackIncluded',
  }),
  // Does not reuse editLocation, so the start event has no edit type among its properties.
  [names.editLocationStart]: ({ locationType }) => ({
    'location type': generalLocationTypeMap(locationType),
  }),
  // The event name is handed on because Builder asks for both arguments; editLocation itself reads
  // just the parameters.
  [names.editLocationClick]: (params, event) => ({
    ...editLocation(params, event),
    'click label': params.clickLabel,
  }),
  [names.editLocationView]: editLocation,
  [names.editLocationUnsavedChangesWarning]: editLocation,
  [names.editLocationComplete]: editLocation,
  [names.driveTimeMapButtonClickEvent]: copy({
    'button name': 'buttonName',
    'page name': 'pageName',
    'drive time button state': 'driveTimeButtonState',
  }),
  [names.debug]: copy({ event: 'event', logging: 'logging' }),
  [names.adScreenView]: pageName,
  [names.adScreenClick]: copy(click),
  [`${names.addReviewCTA}_click`]: pageName,
  [`${names.addMediaCTA}_click`]: pageName,
  [names.appNavigationClickEvent]: copy({ 'button name': 'buttonName', 'icon name': 'iconName' }),
  [names.tmobileLearnMoreClickEvent]: pageName,
  [names.quarvelAlertsSearchClick]: copy({
    'search text': 'searchText',
    'search text typed': 'searchTextTyped',
  }),
  [names.accountSignUpErrorEvent]: copy({
    'error type': 'errorType',
    'error source': 'errorSource',
    'validation errors': 'validationErrors',
  }),
};
