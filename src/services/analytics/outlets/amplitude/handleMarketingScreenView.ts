import { isDictionary } from '@/utils/guards';
import { lowerCaseWithSpace } from '@/utils/keyCase';

type Params = Record<string, unknown>;

/** Lays an experiment's fields over the properties, named in lower-case words. */
export function convertExperimentProperties(experiment: object, properties: Params) {
  Object.assign(properties, lowerCaseWithSpace(experiment));
}

function getPageSource(navigationParams: unknown): unknown {
  if (typeof navigationParams !== 'string') return undefined;
  const parsed: unknown = JSON.parse(navigationParams);
  return (isDictionary(parsed) && parsed.pageSource) || undefined;
}

/** Of a marketing page shown. The order matters: an experiment replaces what stands before it. */
export function handleMarketingScreenView(params: Params): Params {
  const properties: Params = {
    'page id': params.pageID,
    'page variant': params.pageVariant,
    'template id': params.templateID,
    'template variant': params.templateVariant,
  };
  if (isDictionary(params.experiment)) convertExperimentProperties(params.experiment, properties);
  const pageSource = getPageSource(params.navigationParams);
  if (pageSource) properties['page source'] = pageSource;
  return { ...properties, 'last event trigger': params.source, 'audience type': params.audience };
}
