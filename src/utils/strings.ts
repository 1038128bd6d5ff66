import { lowerCase } from './words';

export const capitalizeFirst = (text?: string | null): string =>
  text ? text.charAt(0).toUpperCase() + text.slice(1) : '';

/** Drops the last character: enough for the model type names it is used on. */
export const singularize = (text?: string | null): string => (text ? text.slice(0, -1) : '');

export const sentenceCase = (text?: string | null): string => capitalizeFirst(lowerCase(text ?? ''));
