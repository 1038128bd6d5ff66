/*
 * Checks a value against numeric limits and returns the messages of what failed, an empty list if
 * nothing did. The value is first converted, and one that is no number or breaks the whole-number
 * rule stops there with a single message. Otherwise each bound that is set is tested.
 */
import type { Message } from './types';

interface NumericalityOptions {
  greaterThan?: number;
  greaterThanOrEqualTo?: number;
  equalTo?: number;
  lessThan?: number;
  lessThanOrEqualTo?: number;
  notEqualTo?: number;
  onlyInteger?: boolean;
  /** A text must be written as numbers are: no blanks, no leading zeros. */
  strict?: boolean;
  /** Replaces every phrase of this rule. */
  message?: Message;
}

/**
 * Accepts "0", "-3" and "0.5"; refuses "007", "+5", "1." and "1e3".
 */
const strictNumber = /^-?(0|[1-9]\d*)(\.\d+)?$/;

const bounds = [
  ['greaterThan', 'greater than', (value: number, bound: number) => value > bound],
  ['greaterThanOrEqualTo', 'at least', (value: number, bound: number) => value >= bound],
  ['equalTo', 'equal to', (value: number, bound: number) => value === bound],
  ['lessThan', 'less than', (value: number, bound: number) => value < bound],
  ['lessThanOrEqualTo', 'at most', (value: number, bound: number) => value <= bound],
  ['notEqualTo', 'other than', (value: number, bound: number) => value !== bound],
] as const;

function toNumber(value: unknown, strict?: boolean): number {
  if (typeof value === 'number') return value;
  // Number("") is 0, so blank text is turned away before the conversion.
  if (typeof value !== 'string' || value.trim() === '') return Number.NaN;
  return strict && !strictNumber.test(value) ? Number.NaN : Number(value);
}

function getFailures(value: unknown, options: NumericalityOptions): string[] {
  const number = toNumber(value, options.strict);
  if (Number.isNaN(number)) return ['is not a number'];
  if (options.onlyInteger && !Number.isInteger(number)) return ['must be a whole number'];
  // Failures add up: 5 with greaterThan 5 and lessThan 3 gives two messages.
  return bounds.flatMap(([name, words, holds]) => {
    const bound = options[name];
    return bound === undefined || holds(number, bound) ? [] : [`must be ${words} ${bound}`];
  });
}

export function checkNumber(value: unknown, options: NumericalityOptions): Message[] {
  const failures = getFailures(value, options);
  // A custom message appears once, however many bounds failed.
  return failures.length && options.message !== undefined ? [options.message] : failures;
}
