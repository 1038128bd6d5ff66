import type { IconKey } from '@/components/icon';
import type { ColorToken, SpacingName } from '@/components/theme';
import type { Constraints, Rules } from './validation/types';

export const AudienceType = {
  ANONYMOUS: 'anonymous',
  STANDARD_USER: 'standardUser',
  ORVO_USER: 'orvoUser',
} as const;
export type Audience = (typeof AudienceType)[keyof typeof AudienceType];

/** A field, or a group of fields, described as data. */
export interface FormFieldConfig {
  /** The field id: the path of the value in the form. */
  name: string;
  type: string;
  label?: string;
  placeholder?: string;
  description?: string;
  /** A list of choices; "radio" and "questions" also take a record with a `selector`. */
  // biome-ignore lint/suspicious/noExplicitAny: each widget reads its own kind of option
  options?: any;
  // biome-ignore lint/suspicious/noExplicitAny: as `options`
  addedOptions?: any[];
  showBorder?: boolean;
  value?: unknown;
  collapseAfter?: number;
  constraints?: Rules;
  min?: number;
  max?: number;
  step?: number;
  initValue?: number;
  highName?: string;
  highLabel?: string;
  /** A form value that switches the range off while it is true. */
  inactiveName?: string;
  initHighValue?: number;
  prefix?: string;
  icon?: IconKey;
  startId?: string;
  startLabel?: string;
  endId?: string;
  endLabel?: string;
  pickerType?: 'date' | 'time';
  /** Key of the ui slice that receives the count of answered questions. */
  countField?: string;
  marginVertical?: SpacingName;
  textStyle?: string;
  color?: ColorToken;
  /** Written into the form when the field first shows without a value. */
  default?: unknown;

  children?: FormFieldConfig[];
  fieldId?: string;
  /** The field shows only while the form's values pass these rules. */
  dependsOn?: Constraints;
  /** Dims the field instead of hiding it. */
  lowOpacityDependsOn?: boolean;
  highlighted?: boolean;
  audienceFiltering?: Audience[];
  addGutters?: boolean;
  formattedSubGroupname?: boolean;
}
