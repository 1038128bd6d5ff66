import {
  getPathFromState as getFullPath,
  getStateFromPath as getFullState,
  type LinkingOptions,
  type ParamListBase,
} from '@react-navigation/native';
import pickBy from 'lodash/pickBy';
import { isDictionary } from '@/utils/guards';
import { maskSecrets } from '@/utils/reportable';

type GetPath = NonNullable<LinkingOptions<ParamListBase>['getPathFromState']>;
type State = Parameters<GetPath>[0];
type Route = State['routes'][number];

const isReadable = (value: unknown) => ['string', 'number', 'boolean'].includes(typeof value);

interface PathConfig {
  path?: string;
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

type Params = Record<string, unknown>;

/**
 * What the path of a screen names and only others were given, such as the place that all screens of a stack show: the
 * stack around or, where a link opened it, the screen beneath.
 */
const getInherited = (path: string, given: Params): Params =>
  pickBy(given, (_, name) => path.split('/').includes(`:${name}`));

/** Screens hand each other whole records and functions; an address holds only what a reader can read. */
function toReadableRoute(route: Route, parent?: PathConfig, given: Params = {}): Route {
  // The first three only tell a navigator how to open the screen inside it.
  const { screen, initial, pop, ...own } = (route.params ?? {}) as Params;
  const entry = parent?.screens?.[route.name];
  const config = typeof entry === 'object' ? entry : { path: entry };
  const state = route.state ?? getAskedScreen(route, config);
  const params = pickBy({ ...getInherited(config.path ?? '', given), ...own }, isReadable);
  return { ...route, params, state: state && toReadableState(state, config, params) } as Route;
}

function toReadableState(state: State, config?: PathConfig, given?: Params): State {
  let known = given;
  const routes = state.routes.map((route) => {
    const readable = toReadableRoute(route, config, known);
    known = { ...known, ...readable.params };
    return readable;
  });
  return { ...state, routes } as State;
}

/** Pages that many stacks hold: what names one, and the stacks in which an address opens it. */
const pages: Record<string, { id: string; around: string[] }> = {
  List: { id: 'listId', around: ['Root', 'TripsTab'] },
  Profile: { id: 'userId', around: ['Root', 'Search'] },
};

/** The list or the profile in front, with what is open in it. */
function findPage(state: State | undefined): Route | undefined {
  if (!state) return undefined;
  const route = state.routes[state.index ?? state.routes.length - 1];
  const id = Object.hasOwn(pages, route.name) && pages[route.name].id;
  return findPage(route.state) ?? (id && (route.params as Params)[id] ? route : undefined);
}

function getPagePath(page: Route, config: Parameters<GetPath>[1]): string {
  const { around } = pages[page.name];
  const root = around.reduceRight((route, name) => ({ name, state: { routes: [route] } }) as Route, page);
  return getFullPath({ routes: [root] } as State, config);
}

/** Opens nothing, as after a reload. */
const RESET_ADDRESS = '/password-reset';

/**
 * The address of what is in front. Browsers remember addresses and tell them to other pages, so that of a reset link
 * keeps its token to itself.
 */
export const getPathFromState: GetPath = (state, config) => {
  const readable = toReadableState(state, config as PathConfig | undefined);
  const page = findPage(readable);
  let path = page ? getPagePath(page, config) : getFullPath(readable, config);
  // Not every screen behind a page has an address.
  if (page && !getFullState(path, config)) path = getPagePath({ ...page, state: undefined }, config);
  return maskSecrets(path) === path ? path : RESET_ADDRESS;
};
