import { MASK } from './credentials';
import { safeCopy } from './safeCopy';

// A usable password-reset token travels in links and in the parameters of the screen they open.
const QUERY_FORM = /(reset_password_token=)[^&#\s"]+/gi;
const JSON_FORM = /(\\?"reset_?password_?token\\?"\s*:\s*\\?")[^"\\]+/gi;
const PATH_FORM = /(password-reset\/[^/?#\s"]+\/)[^/?#\s"]+/gi;

/** A URL, path or JSON text without the password-reset token it may hold. */
export function maskResetToken(text: string): string {
  if (!/reset/i.test(text)) return text;
  return text
    .replace(QUERY_FORM, `$1${MASK}`)
    .replace(JSON_FORM, `$1${MASK}`)
    .replace(PATH_FORM, `$1${MASK}`);
}

function maskMembers(value: unknown): unknown {
  if (typeof value === 'string') return maskResetToken(value);
  if (typeof value !== 'object' || value === null) return value;
  const record = value as Record<string, unknown>;
  for (const key of Object.keys(record)) {
    const isToken = /^reset_?password_?token$/i.test(key) && record[key];
    record[key] = isToken ? MASK : maskMembers(record[key]);
  }
  return value;
}

/** What may leave the app for an outside service: a plain copy without a usable password-reset token. */
export const toReportable = <T>(value: T): T => maskMembers(safeCopy(value)) as T;
