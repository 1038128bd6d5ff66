import { addDays } from 'date-fns/addDays';
import { KeyValue } from '@/services/KeyValue';
import { isDictionary } from '@/utils/guards';

export const CAMPAIGN_KEY = 'campaign';

export type CampaignParams = Record<string, unknown>;

interface Campaign {
  /** Milliseconds since the epoch: the same clock time on the next day. */
  expiresAt: number;
  params: CampaignParams;
}

/** Keeps the campaign of the last link that opened the app, for one day. */
export const CampaignTrackerService = {
  setCampaign(params: CampaignParams) {
    KeyValue.setItem(CAMPAIGN_KEY, { expiresAt: addDays(Date.now(), 1).getTime(), params });
  },
  getCampaign(): CampaignParams | undefined {
    const campaign: unknown = KeyValue.getItem(CAMPAIGN_KEY);
    if (!CampaignTrackerService.isCampaign(campaign)) return undefined;
    if (campaign.expiresAt > Date.now()) return campaign.params;
    CampaignTrackerService.clearCampaign();
    return undefined;
  },
  clearCampaign() {
    KeyValue.removeItem(CAMPAIGN_KEY);
  },
  isCampaign: (value: unknown): value is Campaign => isDictionary(value) && 'expiresAt' in value,
};
