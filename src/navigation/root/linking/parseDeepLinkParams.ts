import { get } from '@/api/requests';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { AdjustKeyMapping } from '@/services/analytics/outlets/AdjustEventTokens';
import { CampaignTrackerService } from '@/services/analytics/outlets/CampaignTrackerService';
import { BRANCH_API_URL } from '@/services/links';
import { dispatch } from '@/services/storeAccess';
import { buildSettings } from '@/utils/buildSettings';
import { isCredential, toReportable } from '@/utils/reportable';
import { SHORT_LINK_DOMAIN } from './linkHosts';
import { decode, parseQuery } from './linkQuery';

type LinkData = Record<string, unknown>;

const CANONICAL_KEYS = ['$canonical_url', '$original_url'];

/** The campaign lies in the clear on the device and goes out with every message, so it holds no credentials. */
function storeCampaign(data: LinkData) {
  const fields = Object.entries(data).filter(([name]) => !isCredential(name));
  CampaignTrackerService.setCampaign(
    toReportable(Object.fromEntries(fields.map(([name, value]) => [AdjustKeyMapping[name] ?? name, value]))),
  );
}

function getCanonicalUrl(data: LinkData): string | undefined {
  const url = CANONICAL_KEYS.map((key) => data[key]).find((value) => value !== undefined);
  const [first] = [url].flat();
  return typeof first === 'string' && first ? decode(first) : undefined;
}

async function expandShortLink(link: string): Promise<{ url?: string } | undefined> {
  const address = `${BRANCH_API_URL}${encodeURIComponent(link)}&branch_key=${buildSettings.BRANCH_KEY}`;
  const answer = await dispatch(get<{ data?: LinkData }>(address));
  if (!answer?.data) return undefined;
  const { data } = answer.data;
  if (!data) return {};
  storeCampaign(data);
  const url = data.$canonical_url || data.$original_url;
  return typeof url === 'string' ? { url } : {};
}

/** Keeps the link's campaign, and gives the address that the link stands for. */
export async function parseDeepLinkParams(url: string): Promise<string | undefined> {
  const [link, queryText] = url.split('?');
  const query = parseQuery(queryText);
  if (query.adj_t) storeCampaign(query);
  const canonical = getCanonicalUrl(query);
  if (canonical || !link.includes(SHORT_LINK_DOMAIN)) return canonical ?? url;
  try {
    const expanded = await expandShortLink(link);
    return expanded ? expanded.url : url;
  } catch (error) {
    AnalyticsService.exception('resolve_branch_short_link_failed', error);
    return url;
  }
}
