import { buildSettings } from './buildSettings';

/** Where the app's own pictures lie. The address of the photos may name a folder beside them. */
export const photoHost = buildSettings.FASTLY_PHOTOS.match(/^https?:\/\/[^/]+/)?.[0] ?? '';

export const marketingImageFolder = `${photoHost}/mobile/marketing_v2/`;
