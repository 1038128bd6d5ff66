export { AutoCompleteRow } from './AutoCompleteRow';
export { BaseAutocomplete } from './BaseAutocomplete';
export { InputValueRow } from './InputValueRow';
export { StateFace } from './StateFace';
export type { PickedPlace } from './types';
export { useAutocomplete } from './useAutocomplete';
export { useSearchNavOnSelect } from './useSearchNavOnSelect';
