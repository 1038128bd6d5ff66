import type { Middleware } from '../Pipeline';
import { type CampaignParams, CampaignTrackerService } from './CampaignTrackerService';

const fromAttributionLink = (campaign: CampaignParams) => ({
  campaign: campaign.campaign,
  // The SDK's own records say "adgroup", links say "adGroup".
  adgroup: campaign.adgroup ?? campaign.adGroup,
  creative: campaign.creative,
  label: campaign.clickLabel,
  channel: campaign.network,
  trackerToken: campaign.trackerToken,
});

const fromShortLink = (campaign: CampaignParams) => ({
  campaign: campaign['~campaign'],
  referrer: campaign['+referrer'],
  referring_link: campaign['~referring_link'],
  url: campaign['+url'],
});

export const campaignsMiddleware: Middleware = ({ params }, next) => {
  const campaign = CampaignTrackerService.getCampaign();
  if (campaign) {
    Object.assign(params, campaign.trackerToken ? fromAttributionLink(campaign) : fromShortLink(campaign));
  }
  return next();
};
