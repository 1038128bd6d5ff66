import { buildSettings } from '@/utils/buildSettings';

const webHost = buildSettings.API_HOST;
const domain = `${buildSettings.DEEP_LINK_SCHEME}.com`;
const helpCentre = `https://help.${domain}/hc/en-us`;

/** Pages of the content system, as JSON. */
export const TERMS_OF_USE = `${webHost}/magazine/wp-json/wp/v2/pages/1273`;
export const PRIVACY_POLICY = `${webHost}/magazine/wp-json/wp/v2/pages/1275`;
export const CONTEST_RULES = `${webHost}/magazine/wp-json/wp/v2/pages/13585`;
export const RECENT_MAGAZINE_ARTICLES = `${webHost}/magazine/wp-json/wp/v2/app-featured`;
export const TOP_TIPS_MAGAZINE_ARTICLES = `${webHost}/magazine/wp-json/wp/v2/app-featured-tips`;

export const FAQS = helpCentre;
export const BOOKINGS_CANCELLATION_POLICY = `${helpCentre}/articles/360022731491-What-is-The-Quarvel-s-cancellation-policy-`;
export const CONTACT_EMAIL = `mailto:support@${domain}`;

export const QUARVEL_CLAIM = `${webHost}/claim`;
export const CREATE_QUARVEL_ALERT = `${webHost}/alerts`;

/** Followed by the short link, "&branch_key=" and the key. */
export const BRANCH_API_URL = 'https://api2.branch.io/v1/url?url=';

/** Links on this host carry their real target in the query. */
export const DYNAMIC_LINK_HOST = `${buildSettings.DEEP_LINK_SCHEME}.page.link`;

/** Where campsites on federal land are reserved. */
export const FEDERAL_RESERVATIONS = { host: 'recreation.gov', name: 'Recreation.gov' };
