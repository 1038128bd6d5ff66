export { AutoCompleteRow } from './AutoCompleteRow';
export type { AutocompleteScreenParams } from './AutocompleteScreen';
export type { BaseAutocompleteProps } from './BaseAutocomplete';
export { BaseAutocomplete } from './BaseAutocomplete';
export { InputValueRow } from './InputValueRow';
export { StateFace } from './StateFace';
export type { AutocompleteEndpoint, InputValue, NearMeRow, PickedPlace } from './types';
export { useAutocomplete } from './useAutocomplete';
export { useSearchNavOnSelect } from './useSearchNavOnSelect';
