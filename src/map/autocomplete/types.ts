import type { AutocompleteResult } from '../search/types';

/** "unified" finds campgrounds and places. */
export type AutocompleteEndpoint = 'unified' | 'campgrounds' | 'cities' | 'places' | 'addresses';

/** Cities are asked for as somebody's home, which is nobody else's business. */
export const isHomeSearch = (endpoint?: AutocompleteEndpoint) => endpoint === 'cities';

export interface NearMeRow {
  type: 'nearMe';
}

export interface HeadingRow {
  type: 'heading';
  label: string;
}

/** Why the typed text brought no places. */
export interface NoticeRow {
  type: 'notice';
  text: string;
}

/** What the user typed, as a name for something new. */
export interface InputValue {
  type: 'inputValue';
  value: string;
}

/** What a search can end with. */
export type PickedPlace = AutocompleteResult | NearMeRow;
export type AutocompleteListRow = PickedPlace | HeadingRow | NoticeRow | InputValue;

export const isNearMe = (row: AutocompleteListRow): row is NearMeRow => row.type === 'nearMe';
export const isHeading = (row: AutocompleteListRow): row is HeadingRow => row.type === 'heading';
export const isNotice = (row: AutocompleteListRow): row is NoticeRow => row.type === 'notice';
export const isInputValue = (row: AutocompleteListRow): row is InputValue => row.type === 'inputValue';
