import { ActionButton, ScaledStyleSheet, Text, View } from '@/components';
import { getScanPrefill } from '@/screens/alerts/getScanPrefill';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { openURL } from '@/services/urls';
import type { User } from '@/store/models/resources';
import { selectCurrentUser } from '@/store/models/selectors';
import { useAppStore } from '@/store/react';
import type { PlaceDetails } from '../details/useCampground';
import { type Contact, type ContactAction, getContactActions } from './getContactActions';
import { processSeasonDates } from './processSeasonDates';

const detailNames = { phone: 'phone', website: 'url', email: 'email' };

/** Reports how a camper got in touch with a place; without a way of its own, through its reservation page. */
function reportContact(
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

interface Props {
  campground: PlaceDetails;
  onCreateScan?(options?: object): unknown;
  /** Stands in the contact sheet of the page. */
  isModal?: boolean;
  route?: { name: string; params?: object };
}

function SeasonDates({ seasonStart, seasonEnd }: PlaceDetails) {
  const season = processSeasonDates(seasonStart, seasonEnd);
  if (!season) return null;
  return (
    <View.Column marginTop="medium">
      <Text.TitleXSmallSans textAlign="left">SEASON OPEN + CLOSE</Text.TitleXSmallSans>
      <Text.Body>
        {season.seasonStartDate} - {season.seasonEndDate}
      </Text.Body>
    </View.Column>
  );
}

/** What one can do to reach a place, each with a button of its own. */
export function CampgroundContactActions({ campground, onCreateScan, isModal, route }: Props) {
  const { getState } = useAppStore();
  const { id } = campground;

  const createAlert = () =>
    onCreateScan?.({
      createQuarvelAlertParamsOverride: getScanPrefill(campground),
      fromScreen: route?.name,
    });
  const press = ({ url, contact }: ContactAction) => {
    if (url === undefined) return createAlert();
    openURL(url);
    reportContact(id, contact, selectCurrentUser(getState()));
  };
  return (
    <View.Column gap="small" marginHorizontal={isModal ? 'medium' : 'none'}>
      {getContactActions(campground, isModal).map((action) => (
        <ActionButton
          key={action.eventID}
          eventID={action.eventID}
          icon={action.icon}
          label={action.label}
          subLabel={action.subLabel}
          onPress={() => press(action)}
          style={styles.action}
        />
      ))}
      {!isModal && <SeasonDates {...campground} />}
    </View.Column>
  );
}

const styles = ScaledStyleSheet.create({ action: { alignSelf: 'flex-start', maxWidth: '100%' } });
