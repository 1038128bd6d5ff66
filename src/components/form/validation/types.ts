/** Messages by field id, as they are shown. */
export type FormErrors = Record<string, string[] | undefined>;

/** Shown after the field's name, or as it stands when it begins with "^". */
export type Message = string | ((value: unknown) => string);

/** Options of one rule: a record, or true for a rule without any. */
// biome-ignore lint/suspicious/noExplicitAny: each rule reads its own options
export type RuleOptions = any;

export type Rules = Record<string, RuleOptions>;

/** Rules by field id; dotted ids reach into nested values. */
export type Constraints = Record<string, Rules>;

export type Rule = (
  value: unknown,
  options: RuleOptions,
  id: string,
  values: Record<string, unknown>,
) => Message | Message[] | undefined;
