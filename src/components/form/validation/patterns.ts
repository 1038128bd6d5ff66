// Each matches a whole text. They run on every keystroke, so none may nest one repeat in another.

export const latitudeRegex = /^(\+|-)?(?:90(?:(?:\.0{1,15})?)|(?:[0-9]|[1-8][0-9])(?:(?:\.[0-9]{1,15})?))$/;
export const longitudeRegex =
  /^(\+|-)?(?:180(?:(?:\.0{1,15})?)|(?:[0-9]|[1-9][0-9]|1[0-7][0-9])(?:(?:\.[0-9]{1,15})?))$/;

/** Whole amounts or cents written out: 12 and 12.50, not 12.5. */
export const twoOrZeroDecimalPlaceRegex = /^(\d+(\.\d{2})?)?$/;

export const phoneFormatRegex = /^\(?([0-9]{3})\)?[-.\s]?([0-9]{3})[-.\s]?([0-9]{4})$/;
export const phoneFormatRegexNotRequired = /^(\(?([0-9]{3})\)?[-.\s]?([0-9]{3})[-.\s]?([0-9]{4}))?$/;

/** A day of the year as location records carry it: --06-15. */
export const seasonDateRegex = /^--\d{2}-\d{2}$/;

const hostCharacter = '[a-z\\u00a1-\\uffff0-9]';
const hostLabel = `${hostCharacter}(?:[a-z\\u00a1-\\uffff0-9-]*${hostCharacter})?`;
const hostName = `${hostLabel}(?:\\.${hostLabel})*\\.[a-z\\u00a1-\\uffff]{2,}`;
const privateAddress = [
  '(?!(?:10|127)(?:\\.\\d{1,3}){3})',
  '(?!(?:169\\.254|192\\.168)(?:\\.\\d{1,3}){2})',
  '(?!172\\.(?:1[6-9]|2\\d|3[0-1])(?:\\.\\d{1,3}){2})',
].join('');
const publicAddress = [
  privateAddress,
  '(?:[1-9]\\d?|1\\d\\d|2[01]\\d|22[0-3])',
  '(?:\\.(?:1?\\d{1,2}|2[0-4]\\d|25[0-5])){2}',
  '(?:\\.(?:[1-9]\\d?|1\\d\\d|2[0-4]\\d|25[0-4]))',
].join('');
const url = `https?:\\/\\/(?:\\S+(?::\\S*)?@)?(?:${publicAddress}|${hostName})(?::\\d{2,5})?(?:[/?#]\\S*)?`;

/** A web address with a public host, or nothing. */
export const urlNotRequired = new RegExp(`^(?:${url})?$`);
export const urlRegex = new RegExp(`^${url}$`, 'i');

const localPart = "[a-z0-9!#$%&'*+/=?^_`{|}~-]+";
const mailLabel = '[a-z0-9](?:[a-z0-9-]*[a-z0-9])?';
export const emailRegex = new RegExp(
  `^${localPart}(?:\\.${localPart})*@${mailLabel}(?:\\.${mailLabel})+$`,
  'i',
);
