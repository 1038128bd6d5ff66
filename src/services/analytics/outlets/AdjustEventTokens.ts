import { buildSettings } from '@/utils/buildSettings';

/** Event tokens of the attribution account. */
export const AdjustEventTokens = {
  CompleteRegistration: buildSettings.ADJUST_EVENT_REGISTRATION,
  Login: buildSettings.ADJUST_EVENT_LOGIN,
  ClickAd: buildSettings.ADJUST_EVENT_CLICK_AD,
};

/** Query key of an attribution link to the campaign field that keeps its value. */
export const AdjustKeyMapping: Record<string, string> = {
  adj_adgroup: 'adGroup',
  adj_campaign: 'campaign',
  adj_creative: 'creative',
  adj_label: 'clickLabel',
  adj_t: 'trackerToken',
  adjust_reftag: 'adjustReftag',
};
