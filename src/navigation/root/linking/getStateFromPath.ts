import {
  findFocusedRoute,
  getStateFromPath as getFullState,
  type LinkingOptions,
  type ParamListBase,
} from '@react-navigation/native';
import { maskSecrets } from '@/utils/reportable';

type GetState = NonNullable<LinkingOptions<ParamListBase>['getStateFromPath']>;

/** The screens that a path names. They remember it as their address, unless it holds a secret. */
export const getStateFromPath: GetState = (path, config) => {
  const state = getFullState(path, config);
  const front = state && findFocusedRoute(state);
  if (front && maskSecrets(path) !== path) front.path = undefined;
  return state;
};
