import cloneDeepWith from 'lodash/cloneDeepWith';
import { safeCopy } from './safeCopy';
import { snakeCase } from './words';

export const MASK = '***';

const SECRET_WORDS = ['password', 'token', 'assertion', 'secret', 'secrets'];
/** Fields that hold what people write, or tell who they are. */
const PERSONAL_WORDS =
  /(^|_)(names?|username|email|phone|slug|avatar|notes?|bio|title|body|text|message|comment|caption|description|query|website|twitter|instagram)(_|$)/;
/** Names a campaign of the attribution service, and opens nothing. */
const TRACKER = 'tracker_token';

/** Whether a field of this name holds something that opens an account. */
export function isCredential(name: string): boolean {
  const words = snakeCase(name);
  return words !== TRACKER && words.split('_').some((word) => SECRET_WORDS.includes(word));
}

// Bounded names keep a long text without any of these words cheap.
const NAME = String.raw`[\w.-]{0,40}(?:password|token|assertion|secret)[\w-]{0,20}`;
const COLON = String.raw`(?:\\*"|%22)(?:\s|%20)*:(?:\s|%20)*(?:\\*"|%22)`;
const QUERY_FORM = new RegExp(String.raw`(${NAME})(\]?=)[^&#\s"]+`, 'gi');
const JSON_FORM = new RegExp(String.raw`(${NAME})(${COLON})[^"\\]+`, 'gi');
/** The screen of a reset link: whose password it is, and the token that changes it. */
const RESET_PATH = /(password-reset\/)[^&#\s"]+/gi;
const RESET_EMAIL = new RegExp(String.raw`(email(?:=|${COLON}))[^&#\s"\\]+`, 'gi');
const RESET = /password[-/]reset|reset_?password_?token/i;
const SUSPICIOUS = /password|token|assertion|secret/i;

/** However often a link was packed into another: everything but what would end a value (space " # & \). */
const unpack = (text: string) =>
  text
    .replace(/%(?:25)+(?=[\da-f]{2})/gi, '%')
    .replace(/%(?!2[0236]|5c|7f)[2-7][\da-f]/gi, (code) => decodeURIComponent(code));

/** A URL, path or JSON text without the credentials in it, nor the address that a reset link belongs to. */
export function maskSecrets(text: string): string {
  if (!SUSPICIOUS.test(text)) return text;
  const plain = unpack(text);
  const hide = (all: string, name: string, sign: string) =>
    isCredential(name) ? `${name}${sign}${MASK}` : all;
  let masked = plain.replace(QUERY_FORM, hide).replace(JSON_FORM, hide);
  if (RESET.test(plain)) masked = masked.replace(RESET_PATH, `$1${MASK}`).replace(RESET_EMAIL, `$1${MASK}`);
  return masked === plain ? text : masked;
}

const isResetToken = (name: string) => /^reset_?password_?token$/i.test(name);

function maskMembers(value: unknown): unknown {
  if (typeof value === 'string') return maskSecrets(value);
  if (typeof value !== 'object' || value === null) return value;
  const record = value as Record<string, unknown>;
  const names = Object.keys(record);
  const isReset = names.some(isResetToken);
  for (const name of names) {
    const isHidden = record[name] && (isCredential(name) || (isReset && name === 'email'));
    record[name] = isHidden ? MASK : maskMembers(record[name]);
  }
  return value;
}

/** What may leave the app for an outside service: a plain copy without credentials. */
export const toReportable = <T>(value: T): T => maskMembers(safeCopy(value)) as T;

/** The same of a screen's parameters: ids and choices stay, what people write and who they are does not. */
export const toImpersonal = <T>(value: T): T =>
  cloneDeepWith(toReportable(value), (member: unknown, name?: string | number) => {
    const isPersonal = PERSONAL_WORDS.test(snakeCase(String(name ?? '')));
    // Ids and choices are single words, whatever their field is called.
    const isWritten = typeof member === 'string' && /[\s@]/.test(member);
    return member && (isPersonal || isWritten) ? MASK : undefined;
  });

/** The fields of a record, without a single value. */
export const toFieldNames = (value: unknown): unknown =>
  cloneDeepWith(safeCopy(value), (member: unknown) =>
    typeof member === 'object' && member !== null ? undefined : MASK,
  );
