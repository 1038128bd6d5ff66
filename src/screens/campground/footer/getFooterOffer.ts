import type { IconKey } from '@/components';
import { reservationEventPrefix } from '@/services/analytics/eventNames';
import { getSitesLabel } from '../availability/getSitesLabel';
import type { PlaceDetails } from '../details/useCampground';

export type FooterAction = 'reserve' | 'contact' | 'showAvailability' | 'chooseDates';

export interface FooterOffer {
  text: string;
  /** The text is still to come. */
  isCounting?: boolean;
  icon?: IconKey;
  eventID: string;
  /** None: only the left column shows. */
  action?: FooterAction;
  leftColumn?: 'pricing' | 'dates';
}

export interface FooterSituation {
  place: PlaceDetails;
  /** The app itself can book the place. */
  isBookable: boolean;
  hasPricing: boolean;
  hasDates: boolean;
  isAvailable?: boolean;
  numberOfSites?: number;
  isCounting?: boolean;
}

const contact = { text: 'Contact', eventID: 'contact_campground' };

const hasContact = ({ phoneNumber, email, website, reservationUrl, reservationPhoneNumber }: PlaceDetails) =>
  Boolean(phoneNumber || email || website || reservationUrl || reservationPhoneNumber);

function getBookingOffer({ type, bookingMethod }: PlaceDetails): FooterOffer {
  const text = type === 'campgrounds' && bookingMethod === 'request' ? 'Request to Book' : 'Instant Book';
  return { text, eventID: reservationEventPrefix + text, action: 'reserve' };
}

function getDatesOffer(situation: FooterSituation): FooterOffer {
  const { place, isAvailable, hasDates } = situation;
  if (isAvailable && place.reservationUrl) {
    return {
      text: getSitesLabel(situation.numberOfSites),
      isCounting: situation.isCounting,
      eventID: 'campground_footer_sites_available',
      action: 'showAvailability',
    };
  }
  if (isAvailable === false && place.eligibleForScanning) {
    return {
      text: 'Add Alert',
      icon: 'alertBell',
      eventID: 'campground_footer_add_alert',
      action: 'showAvailability',
    };
  }
  if (isAvailable !== undefined || !place.eligibleForScanning)
    return { ...contact, action: hasContact(place) ? 'contact' : undefined };
  return {
    text: 'Check Availability',
    eventID: 'campground_footer_check_availability',
    action: hasDates ? 'showAvailability' : 'chooseDates',
  };
}

/** The one next step that fits a place and the chosen dates; nothing when there is none. */
export function getFooterOffer(situation: FooterSituation): FooterOffer | undefined {
  const { place, isBookable, hasPricing } = situation;
  const leftColumn = hasPricing ? 'pricing' : undefined;
  if (isBookable) return { ...getBookingOffer(place), leftColumn };
  if (place.eligibleForAvailability) return { ...getDatesOffer(situation), leftColumn: 'dates' };
  return hasContact(place) ? { ...contact, action: 'contact', leftColumn } : undefined;
}
