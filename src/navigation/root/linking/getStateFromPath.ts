import {
  findFocusedRoute,
  getStateFromPath as getFullState,
  type LinkingOptions,
  type ParamListBase,
} from '@react-navigation/native';
import { maskSecrets } from '@/utils/reportable';

type GetState = NonNullable<LinkingOptions<ParamListBase>['getStateFromPath']>;

type State = NonNullable<ReturnType<GetState>>;

/** An address holds only texts, and "false" is a true one. */
function readSwitches({ routes }: State) {
  for (const { params, state } of routes) {
    for (const [name, value] of Object.entries(params ?? {}))
      if (value === 'true' || value === 'false')
        Object.assign(params as object, { [name]: value === 'true' });
    if (state) readSwitches(state);
  }
}

/** The screens that a path names. They remember it as their address, unless it holds a secret. */
export const getStateFromPath: GetState = (path, config) => {
  const state = getFullState(path, config);
  if (state) readSwitches(state);
  const front = state && findFocusedRoute(state);
  if (front && maskSecrets(path) !== path) front.path = undefined;
  return state;
};
