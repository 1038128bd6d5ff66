import { marketingPageViewEvent, marketingScreenViewEvent } from '@/services/analytics/eventNames';
import type { MarketingPageContent } from '../types';
import { reportEvent } from './causes';

interface View {
  source?: string;
  /** JSON text. */
  navigationParams: string;
}

/** A page that was opened by its id, whether or not it has content. */
export function reportPageView(pageID: string, content: MarketingPageContent | undefined, view: View) {
  const experiment = content?.params?.experiment;
  const params = { ...content?.metadata, ...view, ...(experiment ? { experiment } : undefined) };
  const names = [marketingScreenViewEvent, marketingPageViewEvent, `${marketingScreenViewEvent}_${pageID}`];
  for (const name of names) reportEvent(name, params, [pageID]);
}
