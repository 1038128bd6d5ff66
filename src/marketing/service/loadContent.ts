import { loadWhenConnected } from '@/components/lazyComponent';
import { RemoteConfigService } from '@/services/remoteConfig';
import type { MarketingPage, MarketingPageContent } from '../types';
import type { Surroundings } from './buildContent';
import { type Causes, reportEvent, reportException } from './causes';

/** The templates, and what fills them, come with the first page that is due. */
const loadBuilder = () => loadWhenConnected(() => import('./templateBuilder'));

/** A page's content, ready to be drawn. Reports a page that has none. */
export async function loadContent(
  page: MarketingPage,
  surroundings: Omit<Surroundings, 'getValue'>,
  causes: Causes,
): Promise<MarketingPageContent | undefined> {
  const pageID = page.id;
  let content: MarketingPageContent | undefined;
  try {
    const { buildContent } = await loadBuilder();
    const getValue = (key: string) => RemoteConfigService.getRemoteValue(key);
    content = buildContent(page, { ...surroundings, getValue });
  } catch (error) {
    reportException('marketing_page_error', error, { pageID }, causes);
  }
  if (!content) reportEvent('marketing_page_missing', { pageID }, causes);
  return content;
}
