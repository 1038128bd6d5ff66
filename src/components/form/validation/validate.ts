import upperFirst from 'lodash/upperFirst';
import { lowerCase } from '@/utils/words';
import { getPath } from '../paths';
import { getRule } from './registerRules';
import type { Constraints, FormErrors, Message, Rules } from './types';

function runRules(rules: Rules, value: unknown, id: string, values: Record<string, unknown>): string[] {
  return Object.entries(rules)
    .filter(([, options]) => options)
    .flatMap(([name, options]): Message | Message[] => getRule(name)(value, options, id, values) ?? [])
    .map((message) => (typeof message === 'function' ? message(value) : message));
}

/** A message after "^" is a whole sentence, any other one follows the field's name in words. */
const toSentence = (id: string, message: string) =>
  message.startsWith('^') ? message.slice(1) : `${upperFirst(lowerCase(id))} ${message}`;

/** The messages of every field that fails, in the order of the constraints; nothing when all pass. */
export function validate(values: Record<string, unknown>, constraints: Constraints = {}) {
  const errors: FormErrors = {};
  for (const [id, rules] of Object.entries(constraints)) {
    const messages = runRules(rules, getPath(values, id), id, values);
    if (messages.length) errors[id] = messages.map((message) => toSentence(id, message));
  }
  return Object.keys(errors).length ? errors : undefined;
}

/** Checks one value without a field: bare phrases, or nothing when it passes. */
export function validateSingle(value: unknown, rules: Rules): string[] | undefined {
  const messages = runRules(rules, value, '', {});
  return messages.length ? messages : undefined;
}
