import { ActionTypes } from '@/store/ActionTypes';
import { createSliceReducer } from '@/store/createSliceReducer';

/** A record as the alert endpoints send it. These are not kept among the models. */
export interface AlertRecord<Attributes = Record<string, unknown>> {
  id: string;
  type: string;
  attributes: Attributes;
}

export interface RecordLink {
  id: string;
  type: string;
}

export interface ScanAttributes {
  /** Decides the section of the list. */
  status: 'active' | 'inactive' | 'errored' | 'expired';
  /** Whether it is running. */
  active: boolean;
  /** The day of arrival, "yyyy-MM-dd". */
  startDate: string;
  minimumNights: string | number;
  phone: string;
  confirmationCode: string | null;
  createdAt: string;
}

/** One availability alert. */
export interface AvailabilityScan extends AlertRecord<Partial<ScanAttributes>> {
  relationships?: {
    campgrounds?: { data?: RecordLink[] | null };
    quarvelAlertPlan?: { data?: RecordLink | null };
    searchLocation?: { data?: RecordLink | null };
  };
}

export interface PlanAttributes {
  sku?: string;
  name?: string;
  frequencyMinutes: number;
  maxMonthsAhead: number;
  scanQuantity: number;
}

export type QuarvelAlertPlan = AlertRecord<PlanAttributes>;

export interface AvailabilityScans {
  data?: AvailabilityScan[];
  included?: AlertRecord[];
}

export interface QuarvelAlertsState {
  availabilityScans: AvailabilityScans;
  quarvelAlertPlans: QuarvelAlertPlan[];
  /** The screen that the stack was last asked for. */
  quarvelAlertsScreen: string;
}

const initialQuarvelAlertsState: QuarvelAlertsState = {
  availabilityScans: {},
  quarvelAlertPlans: [],
  quarvelAlertsScreen: 'MyQuarvelAlerts',
};

export const quarvelAlertsReducer = createSliceReducer(initialQuarvelAlertsState, {
  [ActionTypes.SET_AVAILABILITY_SCAN_RECORDS]: (state, scans: AvailabilityScans) => {
    state.availabilityScans = scans;
  },
  [ActionTypes.SET_QUARVEL_ALERT_PLANS]: (state, plans: QuarvelAlertPlan[]) => {
    state.quarvelAlertPlans = plans;
  },
  [ActionTypes.SET_QUARVEL_ALERTS_SCREEN]: (state, screen: string) => {
    state.quarvelAlertsScreen = screen;
  },
});

export const updateAvailabilityScans = (payload: AvailabilityScans) => ({
  type: ActionTypes.SET_AVAILABILITY_SCAN_RECORDS,
  payload,
});
export const clearAvailabilityScans = () => updateAvailabilityScans({});
export const updateQuarvelAlertPlans = (payload: QuarvelAlertPlan[]) => ({
  type: ActionTypes.SET_QUARVEL_ALERT_PLANS,
  payload,
});
export const setQuarvelAlertsScreen = (payload: string) => ({
  type: ActionTypes.SET_QUARVEL_ALERTS_SCREEN,
  payload,
});

type WithAlerts = { quarvelAlerts: QuarvelAlertsState };
export const selectAvailabilityScans = (state: WithAlerts) => state.quarvelAlerts.availabilityScans;
export const selectQuarvelAlertsPlan = (state: WithAlerts) => state.quarvelAlerts.quarvelAlertPlans;
export const selectQuarvelAlertsScreen = (state: WithAlerts) => state.quarvelAlerts.quarvelAlertsScreen;
