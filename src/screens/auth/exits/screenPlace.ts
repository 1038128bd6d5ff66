import {
  CommonActions,
  type NavigationContainerRef,
  type NavigationProp,
  type NavigationState,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';

type Navigation = Pick<NavigationProp<ParamListBase>, 'dispatch'>;
type Container = Pick<NavigationContainerRef<ParamListBase>, 'getRootState'>;

interface Level {
  state: NavigationState;
  /** The route of this navigator that holds the screen. */
  index: number;
}

function findLevels(state: NavigationState | undefined, key: string): Level[] | undefined {
  if (!state?.routes) return undefined;
  for (const [index, route] of state.routes.entries()) {
    const inner = route.key === key ? [] : findLevels(route.state as NavigationState | undefined, key);
    if (inner) return [...inner, { state, index }];
  }
}

/**
 * The navigators around a screen, innermost first; nothing once the screen has left them. Only the container knows the
 * whole state: a navigator's own may still lack those nested in it.
 */
export const getScreenPlace = (container: Container | undefined, key: string) =>
  findLevels(container?.getRootState(), key);

/**
 * Takes the screen off the innermost stack that has another below it. Unlike the library's own step back it never
 * closes a screen that has opened on top in the meantime. A higher count takes those right below it along.
 */
export function removeFromStack(navigation: Navigation, place: Level[], count = 1) {
  const level = place.find(canPop);
  if (!level) return;
  const { state, index } = level;
  navigation.dispatch({ ...StackActions.pop(count), source: state.routes[index]?.key, target: state.key });
}

const canPop = ({ state, index }: Level) => state.type === 'stack' && index > 0;

/** Screens of the flow that ask somebody to sign in or join. */
const ENTRIES = new Set(['AuthActions', 'Join', 'SignIn']);

/** A step back for who is signed in now: past every screen below that would ask them to sign in. */
export function leaveEntries(navigation: Navigation, place: Level[]) {
  const at = place.findIndex(canPop);
  const { state, index = 0 } = place[at] ?? {};
  const firstEntry = 1 + (state?.routes.findLastIndex(({ name }, i) => i < index && !ENTRIES.has(name)) ?? 0);
  const around = place.slice(at + 1);
  if (firstEntry === 0 && around.some(canPop)) removeFromStack(navigation, around);
  else removeFromStack(navigation, place, index - Math.max(firstEntry, 1) + 1);
}

/** Takes the whole flow off the screens beneath it. */
export const leaveFlow = (navigation: Navigation, place: Level[]) =>
  removeFromStack(navigation, place.slice(1));

/** Opens a route of the sign-in flow, in a new flow where the screen is in none. */
export function openInFlow(navigation: Navigation, place: Level[], screen: string, params: object) {
  const isInFlow = place.some(({ state }) => state.routeNames.includes(screen));
  if (isInFlow) return navigation.dispatch(CommonActions.navigate(screen, params));
  const level = place.find(({ state }) => state.routeNames.includes('AuthActions'));
  if (!level) return;
  // In the place of the form, which has done its work.
  const { state, index } = level;
  const action = StackActions.replace('AuthActions', { screen, params });
  navigation.dispatch({ ...action, source: state.routes[index]?.key, target: state.key });
}
