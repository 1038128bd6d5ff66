import { ActionTypes } from '@/store/ActionTypes';
import { createSliceReducer } from '@/store/createSliceReducer';

export interface QuarvelAlertsState {
  availabilityScans: Record<string, unknown>;
  quarvelAlertPlans: unknown[];
  quarvelAlertsScreen: string;
}

const initialQuarvelAlertsState: QuarvelAlertsState = {
  availabilityScans: {},
  quarvelAlertPlans: [],
  quarvelAlertsScreen: 'MyQuarvelAlerts',
};

export const quarvelAlertsReducer = createSliceReducer(initialQuarvelAlertsState, {
  [ActionTypes.SET_AVAILABILITY_SCAN_RECORDS]: (state, scans: Record<string, unknown>) => {
    state.availabilityScans = scans;
  },
  [ActionTypes.SET_QUARVEL_ALERT_PLANS]: (state, plans: unknown[]) => {
    state.quarvelAlertPlans = plans;
  },
  [ActionTypes.SET_QUARVEL_ALERTS_SCREEN]: (state, screen: string) => {
    state.quarvelAlertsScreen = screen;
  },
});

export const clearAvailabilityScans = () => ({
  type: ActionTypes.SET_AVAILABILITY_SCAN_RECORDS,
  payload: {},
});
