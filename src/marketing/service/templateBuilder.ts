import { RemoteConfigService } from '@/services/remoteConfig';
import { pageTemplates } from '../pageTemplates';
import type { MarketingPage } from '../types';
import { buildContent, type Surroundings } from './buildContent';

// A served template replaces the shipped one of its key.
RemoteConfigService.addDefaults(pageTemplates);

/**
 * A page's content from the templates at hand. Loads with the first page that is due: a static import would put this
 * file among the code that is taken for loaded.
 */
export const buildTemplatePage = (page: MarketingPage, viewer: Omit<Surroundings, 'getValue'> = {}) =>
  buildContent(page, { ...viewer, getValue: (key) => RemoteConfigService.getRemoteValue(key) });
