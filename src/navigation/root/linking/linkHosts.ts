import { buildSettings } from '@/utils/buildSettings';
import linkDomains from './linkDomains.json';

const { DEEP_LINK_SCHEME, ENV } = buildSettings;

export const APP_PREFIX = `${DEEP_LINK_SCHEME}://`;
export const WEB_HOST = `${DEEP_LINK_SCHEME}.com`;
export const UNIVERSAL_PREFIX = `https://${WEB_HOST}`;

/** Short links of the attribution service. */
export const ATTRIBUTION_DOMAIN = linkDomains.attribution;
const attributionHosts = [
  DEEP_LINK_SCHEME,
  linkDomains.attributionNames[ENV === 'prod' ? 'prod' : 'test'],
].map((name) => `${name}.${ATTRIBUTION_DOMAIN}`);

/** Short links of the link service. */
export const SHORT_LINK_DOMAIN = linkDomains.short;

const ownPrefixes = [
  ...[WEB_HOST, ...attributionHosts].flatMap((host) => [`http://${host}/`, `https://${host}/`]),
  APP_PREFIX,
];

export const stripOwnPrefixes = (url: string) =>
  ownPrefixes.reduce((rest, prefix) => rest.replace(prefix, ''), url);
