import { fieldRules } from './fieldRules';
import { builtInRules } from './rules';
import type { Rule } from './types';

const rules: Record<string, Rule> = { ...builtInRules, ...fieldRules };

/** Adds rule kinds for every constraint set of the app. */
export function registerRules(added: Record<string, Rule>) {
  Object.assign(rules, added);
}

export function getRule(name: string): Rule {
  const rule = rules[name];
  if (!rule) throw new Error(`Unknown validation rule "${name}"`);
  return rule;
}
