import type { RadioOption } from './FormRadioButton';
import type { ModelsSelector } from './useGetModelsForForm';

/** Takes the options from the store. */
export interface ModelOptions {
  selector: ModelsSelector;
  labelAccessor: string;
  valueAccessor: string;
}

export type RadioOptions = RadioOption[] | ModelOptions;

function toOptions(models: unknown[], { labelAccessor, valueAccessor }: ModelOptions): RadioOption[] {
  const isComplete = (model: unknown): model is Record<string, RadioOption['label']> =>
    typeof model === 'object' && model !== null && labelAccessor in model && valueAccessor in model;
  return models
    .filter(isComplete)
    .map((model) => ({ label: model[labelAccessor], value: model[valueAccessor] }));
}

/** The options in their order; none at all while the models are missing. */
export function resolveRadioOptions(
  options: RadioOptions | undefined,
  addedOptions: RadioOption[] = [],
  models?: unknown,
): RadioOption[] {
  if (!options) return [];
  if (Array.isArray(options)) return [...addedOptions, ...options];
  if (typeof models !== 'object' || models === null) return [];
  return [...addedOptions, ...toOptions(Object.values(models), options)];
}
