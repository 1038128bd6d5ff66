import { createContext, type Dispatch } from 'react';
import { defaultFieldReportState, type FieldReportAction, type FieldReportState } from './fieldReportState';

interface FieldReportContextValue {
  fieldReportState: FieldReportState;
  fieldReportDispatch: Dispatch<FieldReportAction>;
  /** Opens the form for a new place above the flow. It outlives the step that asks, also while the user signs in. */
  openAddLocation(): void;
}

export const FieldReportContext = createContext<FieldReportContextValue>({
  fieldReportState: defaultFieldReportState,
  fieldReportDispatch: () => undefined,
  openAddLocation: () => undefined,
});
