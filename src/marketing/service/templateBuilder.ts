import { RemoteConfigService } from '@/services/remoteConfig';
import { pageTemplates } from '../pageTemplates';

// A served template replaces the shipped one of its key.
RemoteConfigService.addDefaults(pageTemplates);

export { buildContent } from './buildContent';
