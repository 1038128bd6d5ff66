import {
  getPathFromState as getFullPath,
  type LinkingOptions,
  type ParamListBase,
} from '@react-navigation/native';
import { isDictionary } from '@/utils/guards';
import { maskSecrets } from '@/utils/reportable';

type GetPath = NonNullable<LinkingOptions<ParamListBase>['getPathFromState']>;
type State = Parameters<GetPath>[0];
type Route = State['routes'][number];

const isReadable = (value: unknown) => ['string', 'number', 'boolean'].includes(typeof value);

interface PathConfig {
  initialRouteName?: string;
  screens?: Record<string, string | PathConfig>;
}

/** Which screen a route has in front before its own navigator is drawn. */
function getAskedScreen({ params }: Route, config?: PathConfig): State | undefined {
  const { screen, params: screenParams } = (params ?? {}) as Record<string, unknown>;
  const name = typeof screen === 'string' ? screen : config?.initialRouteName;
  if (!name) return undefined;
  return { routes: [{ name, params: screen && isDictionary(screenParams) ? screenParams : undefined }] };
}

/** Screens hand each other whole records and functions; an address holds only what a reader can read. */
function toReadableRoute(route: Route, parent?: PathConfig): Route {
  // The first three only tell a navigator how to open the screen inside it.
  const { screen, initial, pop, ...params } = (route.params ?? {}) as Record<string, unknown>;
  const entry = parent?.screens?.[route.name];
  const config = typeof entry === 'object' ? entry : undefined;
  const state = route.state ?? getAskedScreen(route, config);
  return {
    ...route,
    params: Object.fromEntries(Object.entries(params).filter(([, value]) => isReadable(value))),
    state: state && toReadableState(state, config),
  } as Route;
}

const toReadableState = (state: State, config?: PathConfig): State =>
  ({ ...state, routes: state.routes.map((route) => toReadableRoute(route, config)) }) as State;

/** Opens nothing, as after a reload. */
const RESET_ADDRESS = '/password-reset';

/**
 * The address of what is in front. Browsers remember addresses and tell them to other pages, so that of a reset link
 * keeps its token to itself.
 */
export const getPathFromState: GetPath = (state, config) => {
  const path = getFullPath(toReadableState(state, config as PathConfig | undefined), config);
  return maskSecrets(path) === path ? path : RESET_ADDRESS;
};
