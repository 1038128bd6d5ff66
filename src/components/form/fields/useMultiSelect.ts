import { useCallback, useMemo } from 'react';
import type { CheckboxValue } from './CheckboxContext';

/** The chosen names as "water,-toll"; a leading hyphen excludes the option. */
export function toMultiSelectText(value: unknown): string {
  if (typeof value === 'string') return value;
  return Array.isArray(value) ? value.filter((name) => typeof name === 'string').join(',') : '';
}

const split = (text: string) => (text ? text.split(',') : []);

export function getOptionState(text: string, name: string): CheckboxValue {
  const names = split(text);
  if (names.includes(`-${name}`)) return 2;
  return names.includes(name) ? 1 : 0;
}

/** The text after one option changed; the option moves to its end. */
export function changeOption(text: string, state: unknown, name: string): string | null {
  const names = split(text).filter((entry) => entry !== name && entry !== `-${name}`);
  if (state === true || state === 1) names.push(name);
  if (state === 2) names.push(`-${name}`);
  return names.join(',') || null;
}

const noOptions: { name: string }[] = [];

/** Keeps the chosen options of a list in one form value. */
export function useMultiSelect(
  value: unknown,
  setValue: (value: string | null) => void,
  options: { name: string }[] = noOptions,
) {
  const text = useMemo(() => toMultiSelectText(value), [value]);
  const checkboxValues = useMemo(
    () => Object.fromEntries(options.map(({ name }) => [name, getOptionState(text, name)])),
    [text, options],
  );
  const onChangeCallback = useCallback(
    (state: unknown, name = '') => setValue(changeOption(text, state, name)),
    [text, setValue],
  );
  return { value: text, checkboxValues, onChangeCallback };
}
