/*
 * Builds event properties that take more than copying parameters one to one. A builder gets the
 * parameters and the raw event name and returns a new object; some work from the name alone, with
 * help from the small lookups next to the name table. Parameters are of unknown type, so text is
 * checked for before it is cut or put in title case.
 */
import { formatISO } from 'date-fns/formatISO';
import { categoryMapping } from '@/utils/campgrounds';
import { MAP_CELL_CONFIG, MAP_LAND_CONFIG, MAP_STYLES_CONFIG } from '@/utils/mapLayerOptions';
import * as names from '../../eventNames';
import {
  accountCtaEventsToButtonNameMapping,
  accountCtaEventsToScreenMapping,
  eventsToScreenMapping,
} from './eventNameTable';

/** Lower-cased before it is cut into words, so that a camel-case name stays one word. */
const toTitleCase = (text: string): string =>
  (text.toLowerCase().match(/\p{L}+|\p{N}+/gu) ?? [])
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');

type Params = Record<string, unknown>;
/** A property that is undefined is left out of the event. */
export type Builder = (params: Params, event: string) => Record<string, unknown>;

const isText = (value: unknown): value is string => typeof value === 'string';
/**
 * "free_camping" becomes "Free Camping"; anything that is not text becomes undefined, and the
 * property is left out.
 */
const titleOf = (value: unknown) => (isText(value) ? toTitleCase(value) : undefined);

/**
 * The method is what remains once the known parts are cut out of the event name:
 * join_with_email_click loses "join_with_" and then "_click", which leaves "email". A part that
 * does not occur changes nothing, so one list serves all three prefixes.
 */
export const handleAuthEvents: Builder = (_params, event) => ({
  'sign in method': [
    names.joinedEventPrefix,
    names.signedInEventPrefix,
    names.loginEventPrefix,
    '_click',
  ].reduce((method, part) => method.replace(part, ''), event),
});

export const handleBookingsEvent: Builder = (params) => ({
  'check in date': params.checkIn,
  'check out date': params.checkOut,
  'reservation id': params.reservationId,
  'accommodation type': params.accommodationTypes,
  'campground booking type': params.bookingMethod,
  'campground id': params.campgroundId,
  'campground name': params.name,
  city: params.city,
  'orvo discount program': params.partner,
  state: params.regionName,
});

/**
 * The layer's name goes under whichever property has it among its options. For the other
 * properties the lookup gives undefined, so a satellite layer, say, does not also claim a cell
 * service type unless that list has the same name.
 */
export const handleMapLayerEvent: Builder = ({ name }) => {
  const nameIn = (options: { name: string }[]) =>
    options.some((option) => option.name === name) ? name : undefined;
  return {
    'public land map': nameIn(MAP_LAND_CONFIG),
    'map layer type': nameIn(MAP_STYLES_CONFIG),
    'cell service type': nameIn(MAP_CELL_CONFIG),
  };
};

/**
 * The first three values are passed as they come, so a locationsCount of 0 is kept. From the
 * slider selection on, empty text, 0, false and null are turned into undefined and left out.
 */
export const handleDriveTimeEvents: Builder = (params) => ({
  'page name': params.pageName,
  'button name': params.buttonName,
  'locations count': params.locationsCount,
  'slider selection': params.sliderSelection || undefined,
  'start point': params.startPoint || undefined,
  'start point id': params.startPointId || undefined,
  'start point type': params.startPointType || undefined,
  'filters applied': params.filtersApplied || undefined,
  'click label': params.clickLabel || undefined,
});

/**
 * Both values come from the event name, since the product name is shared. An event missing from a
 * lookup simply lacks that property.
 */
export const handleAccountCtaClickEvent: Builder = (_params, event) => ({
  'page name': accountCtaEventsToScreenMapping[event],
  'button name': accountCtaEventsToButtonNameMapping[event],
});

export const handleCampgroundGetPermitClickEvent: Builder = (params) => ({
  'button name': params.buttonName,
  'page name': titleOf(params.pageID),
  'campground category': titleOf(params.campgroundCategory),
  'campground id': titleOf(params.campgroundID),
});

export const handleQuarvelAlertsBannerView: Builder = (params) => ({
  'campground name': params.campgroundName,
  'campground pin type': categoryMapping[String(params.pinType)],
});

/**
 * The key "all" is reported as "Discounts", other keys in title case, so "pet_friendly" reads "Pet
 * Friendly". Without a text key the filter cannot be named, and its value and location are dropped
 * with it.
 */
export const handleSearchFilterChangedEvent: Builder = ({ key, value, panelSource }) =>
  isText(key)
    ? {
        'filter name': key === 'all' ? 'Discounts' : toTitleCase(key),
        'filter value': value,
        'filter location': panelSource,
      }
    : {};

/**
 * The date is the moment the properties are built, in local time with its UTC offset.
 */
export const handleSessionInitEvent: Builder = () => ({ 'first app open date': formatISO(new Date()) });

/**
 * For explore_map_click this gives the button "Explore Map" on the "Campground Page". An event
 * without a screen gets an empty page name, so the property is still there.
 */
export const handleExploreMapClickEvent: Builder = (params, event) => ({
  'button name': toTitleCase(event.replace('_click', '')),
  'page name': eventsToScreenMapping[event] ?? '',
  'free camping collection': params.freeCampingCollection,
});

export const handleFeatureCardClickEvent: Builder = (params) => ({
  'page name': 'orvo benefits',
  'button name': params.buttonName,
});

export const handleShareEvent: Builder = ({ shareTarget }) => ({ 'share type': shareTarget || undefined });
