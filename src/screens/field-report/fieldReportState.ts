export enum SpeedTestState {
  NOT_STARTED = 0,
  STARTED = 1,
  COMPLETE = 2,
}

/** What the steps of one open flow share. */
export interface FieldReportState {
  /** Of the last completed measurement, in megabits per second. */
  computedSpeed: number;
  testState: SpeedTestState;
  /** The network report was sent, whether or not the server took it. */
  hasStoredNetworkDetails: boolean;
}

export const defaultFieldReportState: FieldReportState = {
  computedSpeed: 0,
  testState: SpeedTestState.NOT_STARTED,
  hasStoredNetworkDetails: false,
};

export const setComputedSpeed = (computedSpeed: number) =>
  ({ type: 'SET_COMPUTED_SPEED', payload: { computedSpeed } }) as const;
export const setTestState = (state = SpeedTestState.NOT_STARTED) =>
  ({ type: 'SET_TEST_STATE', payload: { state } }) as const;
export const setHasStoredNetworkDetails = (hasStoredNetworkDetails: boolean) =>
  ({ type: 'SET_HAS_STORED_NETWORK_DETAILS', payload: { hasStoredNetworkDetails } }) as const;

export type FieldReportAction = ReturnType<
  typeof setComputedSpeed | typeof setTestState | typeof setHasStoredNetworkDetails
>;

export function fieldReportReducer(state: FieldReportState, action: FieldReportAction): FieldReportState {
  switch (action.type) {
    case 'SET_TEST_STATE':
      return { ...state, testState: action.payload.state };
    case 'SET_COMPUTED_SPEED':
    case 'SET_HAS_STORED_NETWORK_DETAILS':
      return { ...state, ...action.payload };
    default:
      return state;
  }
}
