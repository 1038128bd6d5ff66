import { createContext, type Dispatch } from 'react';
import { defaultFieldReportState, type FieldReportAction, type FieldReportState } from './fieldReportState';

interface FieldReportContextValue {
  fieldReportState: FieldReportState;
  fieldReportDispatch: Dispatch<FieldReportAction>;
}

export const FieldReportContext = createContext<FieldReportContextValue>({
  fieldReportState: defaultFieldReportState,
  fieldReportDispatch: () => undefined,
});
