import * as names from '../../eventNames';
import {
  type Builder,
  handleAccountCtaClickEvent,
  handleAuthEvents,
  handleBookingsEvent,
  handleCampgroundGetPermitClickEvent,
  handleDriveTimeEvents,
  handleExploreMapClickEvent,
  handleFeatureCardClickEvent,
  handleMapLayerEvent,
  handleQuarvelAlertsBannerView,
  handleSearchFilterChangedEvent,
  handleSessionInitEvent,
  handleShareEvent,
} from './builders';
import { copiedProperties } from './copiedProperties';
import { handleAutoCompleteSelectionEvent } from './handleAutoCompleteSelectionEvent';
import { handleCampgroundEvent } from './handleCampgroundEvent';
import { handleMarketingScreenView } from './handleMarketingScreenView';

const byName: Record<string, Builder> = {
  ...copiedProperties,
  account_cta_marketing_upsell: handleAccountCtaClickEvent,
  [names.campgroundViewEvent]: handleCampgroundEvent,
  [names.mapCardClickEvent]: handleCampgroundEvent,
  [names.mapListClickEvent]: handleCampgroundEvent,
  [names.userSearchEvent]: handleAutoCompleteSelectionEvent,
  [names.campgroundGetPermitClick]: handleCampgroundGetPermitClickEvent,
  [names.quarvelAlertsMapCardBannerView]: handleQuarvelAlertsBannerView,
  [names.marketingScreenViewEvent]: handleMarketingScreenView,
  [names.searchFilterChangedEvent]: handleSearchFilterChangedEvent,
  [names.sessionInitEvent]: handleSessionInitEvent,
  [names.exploreMapClickEvent]: handleExploreMapClickEvent,
  [names.featureCardClickEvent]: handleFeatureCardClickEvent,
  [names.driveTimeSelection]: handleDriveTimeEvents,
  [names.driveTimeChangeStartPointClick]: handleDriveTimeEvents,
};

const byPartOfName: [part: string, builder: Builder][] = [
  [names.joinedEventPrefix, handleAuthEvents],
  [names.signedInEventPrefix, handleAuthEvents],
  [names.loginEventPrefix, handleAuthEvents],
  [names.campgroundEventPrefix, handleCampgroundEvent],
  [names.reservationEventPrefix, handleBookingsEvent],
  [names.shareEventPrefix, handleShareEvent],
  [names.mapLayerEventPrefix, handleMapLayerEvent],
];

/** The properties that an event of the name table carries in product analytics. */
export function buildProperties(event: string, params: Record<string, unknown>): Record<string, unknown> {
  const builder = byName[event] ?? byPartOfName.find(([part]) => event.includes(part))?.[1];
  return builder?.(params, event) ?? {};
}
