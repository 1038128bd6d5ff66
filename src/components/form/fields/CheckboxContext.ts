import { createContext } from 'react';

/** 0 not chosen, 1 chosen or included, 2 excluded. */
export type CheckboxValue = 0 | 1 | 2;

export interface CheckboxState {
  id?: string;
  checkboxValue: CheckboxValue;
}

export const CheckboxContext = createContext<CheckboxState>({ checkboxValue: 0 });
