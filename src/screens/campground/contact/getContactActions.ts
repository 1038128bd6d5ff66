import type { IconKey } from '@/components';
import { FEDERAL_RESERVATIONS } from '@/services/links';
import { formatPhoneNumber } from '@/utils/format';
import { isOnSite, toWebAddress } from '@/utils/webAddress';
import type { PlaceDetails } from '../details/useCampground';

export interface Contact {
  type: 'phone' | 'website' | 'email';
  /** The number, address or page as it is stored. */
  detail: string;
}

export interface ContactAction {
  icon: IconKey;
  label: string;
  subLabel?: string;
  eventID: string;
  /** Opens this address; nothing for the availability alert. */
  url?: string;
  /** How the place itself is reached; nothing for its reservation page. */
  contact?: Contact;
}

function getWatchedActions({ reservationUrl, website }: PlaceDetails): ContactAction[] {
  const target = reservationUrl || website;
  const isFederal = isOnSite(target, FEDERAL_RESERVATIONS.host);
  return [
    {
      icon: 'link',
      label: isFederal ? 'Check Availability' : 'Visit Website',
      subLabel: isFederal ? `at ${FEDERAL_RESERVATIONS.name}` : undefined,
      eventID: 'website_contact',
      url: toWebAddress(target),
    },
    {
      icon: 'alertBell',
      label: 'Get Notified of Openings',
      subLabel: 'when cancellations occur',
      eventID: 'quarvel_alerts',
    },
  ];
}

/** The ways to reach a place. The contact sheet of one that alerts can watch leads to its sites instead. */
export function getContactActions(place: PlaceDetails, isModal = false): ContactAction[] {
  if (isModal && place.eligibleForScanning) return getWatchedActions(place);
  const { phoneNumber, reservationPhoneNumber, website, reservationUrl, email } = place;
  const actions: ContactAction[] = [];
  if (phoneNumber) {
    actions.push({
      icon: 'phone',
      label: formatPhoneNumber(phoneNumber),
      subLabel: reservationPhoneNumber ? 'General Info' : undefined,
      eventID: 'phone_contact',
      url: `tel:${phoneNumber}`,
      contact: { type: 'phone', detail: phoneNumber },
    });
  }
  if (reservationPhoneNumber) {
    actions.push({
      icon: 'phone',
      label: reservationPhoneNumber,
      subLabel: phoneNumber ? 'Reservations' : undefined,
      eventID: 'phone_reservation_contact',
      url: `tel:${reservationPhoneNumber}`,
      contact: { type: 'phone', detail: reservationPhoneNumber },
    });
  }
  if (website) {
    actions.push({
      icon: 'link',
      label: 'Visit Website',
      subLabel: reservationUrl ? 'General Info' : undefined,
      eventID: 'website_contact',
      url: toWebAddress(website),
      contact: { type: 'website', detail: website },
    });
  }
  if (reservationUrl) {
    actions.push({
      icon: 'link',
      label: reservationUrl,
      subLabel: website ? 'Reservations' : undefined,
      eventID: 'website_reservation_contact',
      url: toWebAddress(reservationUrl),
    });
  }
  if (email) {
    actions.push({
      icon: 'envelope',
      label: email,
      eventID: 'email_contact',
      url: `mailto:${email}`,
      contact: { type: 'email', detail: email },
    });
  }
  return actions;
}
