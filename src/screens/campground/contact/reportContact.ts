import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import type { User } from '@/store/models/resources';
import type { Contact } from './getContactActions';

const detailNames = { phone: 'phone', website: 'url', email: 'email' };

/** Reports how a camper got in touch with a place; without a way of its own, through its reservation page. */
export function reportContact(
  campgroundId: string | undefined,
  contact: Contact | undefined,
  user: User | null | undefined,
) {
  if (!contact) return AnalyticsService.event('campground_reservation_website', { campgroundId });
  const { type, detail } = contact;
  const isWebsite = type === 'website';
  AnalyticsService.event(isWebsite ? 'contact_website' : `contact_campground_${type}`, { campgroundId });
  AnalyticsService.iterableEvent({
    eventName: isWebsite ? 'campgroundWebsiteClick' : 'campgroundContactClick',
    email: user?.email,
    userId: user?.id,
    params: { campgroundId, contactType: type, [detailNames[type]]: detail },
  });
}
