import { fontIcons, type IconKey } from './fontIcons';

/** Tells an icon's key from the name or address of a picture. */
export function isQuarvelIcon(text: unknown): text is IconKey {
  return typeof text === 'string' && Object.hasOwn(fontIcons, text);
}
