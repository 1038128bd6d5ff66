import {
  getPathFromState as getFullPath,
  type LinkingOptions,
  type ParamListBase,
} from '@react-navigation/native';
import { isDictionary } from '@/utils/guards';

type GetPath = NonNullable<LinkingOptions<ParamListBase>['getPathFromState']>;
type State = Parameters<GetPath>[0];
type Route = State['routes'][number];

const isReadable = (value: unknown) => ['string', 'number', 'boolean'].includes(typeof value);

/** Screens hand each other whole records and functions; an address holds only what a reader can read. */
function toReadableRoute(route: Route): Route {
  const { screen, params: screenParams, ...own } = (route.params ?? {}) as Record<string, unknown>;
  const params = Object.fromEntries(Object.entries(own).filter(([, value]) => isReadable(value)));
  // A nested screen that isn't drawn yet stands in the parameters.
  const asked: State | undefined =
    typeof screen === 'string'
      ? { routes: [{ name: screen, params: isDictionary(screenParams) ? screenParams : undefined }] }
      : undefined;
  const state = route.state ?? asked;
  // These two only tell the navigator how to open the nested screen.
  const { initial, pop, ...readable } = params;
  return { ...route, params: readable, state: state && toReadableState(state) } as Route;
}

const toReadableState = (state: State): State =>
  ({ ...state, routes: state.routes.map(toReadableRoute) }) as State;

/** The address of what is in front. */
export const getPathFromState: GetPath = (state, config) => getFullPath(toReadableState(state), config);
