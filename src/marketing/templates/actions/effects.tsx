/*
 * Holds the table of what a press can do, keyed by the kind in the document. Each effect takes the
 * document's unchecked settings and the caller's tools, and tests a setting's type before relying
 * on it, so a malformed action mostly ends in nothing. The push and replace kinds meet in `open`,
 * which decides how the route is reached; the others call navigation, the store, the clipboard or
 * the renderer's state directly.
 */
import { StackActions } from '@react-navigation/native';
import type { Dispatch } from 'react';
import { Text } from '@/components';
import type { useToast } from '@/navigation/toast/ToastProvider';
import type { SafeNavigation } from '@/navigation/useSafeNavigation';
import { downloadDatabase } from '@/offline/download/downloadDatabase';
import { clipboard } from '@/platform/clipboard';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { marketingUrl, openURL } from '@/services/urls';
import { selectCurrentUser } from '@/store/models/selectors';
import type { AppDispatch, RootState } from '@/store/types';
import { isPlainObject } from '@/utils/objects';
import { decodeEntities } from '../fillPlaceholders';
import type { MarketingRendererAction, MarketingRendererState } from '../marketingReducer';

/** The `actionConfig` of an action, as the document writes it. */
export type Settings = Record<string, unknown>;

/**
 * Handed in at each run, since effects are plain functions and can't call hooks.
 */
export interface ActionTools {
  navigation: SafeNavigation;
  state: MarketingRendererState;
  dispatch: Dispatch<MarketingRendererAction>;
  store: { dispatch: AppDispatch; getState(): RootState };
  queueToast: ReturnType<typeof useToast>['queueToast'];
}

type Effect = (settings: Settings, tools: ActionTools) => unknown;

/**
 * Turns down objects and empty strings: a `screen` of `{ name: 'Help' }` leads nowhere instead of
 * reaching the navigator.
 */
const isName = (name: unknown): name is string => typeof name === 'string' && name !== '';
const asObject = (value: unknown) => (isPlainObject(value) ? value : undefined);

/**
 * The few navigator methods used here, all optional because navigation outside of a screen may
 * lack them.
 */
type Place = { getState?(): { routeNames: string[] }; getParent?(): Place | undefined } | undefined;

/** Whether a stack around the screen has the route. Outside of screens that can't be told. */
const isWithinReach = (place: Place, route: string): boolean =>
  Boolean(place?.getState?.().routeNames.includes(route)) ||
  Boolean(place && isWithinReach(place.getParent?.(), route));

/** A stack in another tab would take the route too, and nobody would see it: there the whole app has to go. */
function open(method: 'push' | 'replace', route: string, params: object, { navigation }: ActionTools) {
  // Without `getState` the reach can't be tested and the stack action is dispatched as it is. With
  // it, a route found in no surrounding navigator is opened by `navigate`, for `replace` too, so
  // the current screen is not replaced then.
  const place = navigation as unknown as Place;
  if (place?.getState && !isWithinReach(place, route)) navigation.navigate(route as 'Root', params);
  else navigation.dispatch(StackActions[method](route, params));
}

/** Both the route that a navigator stands behind and the screen inside it. */
const nested =
  (method: 'push' | 'replace'): Effect =>
  ({ stack, screen, params }, tools) => {
    // Needs both names. Stack and screen "Marketing" with `{ pageID: 'tour' }` push the route
    // "Marketing" with `{ screen: 'Marketing', params: { pageID: 'tour' } }`.
    if (isName(stack) && isName(screen)) open(method, stack, { screen, params: asObject(params) }, tools);
  };

const direct =
  (method: 'push' | 'replace'): Effect =>
  ({ stack, screen, params }, tools) => {
    // The parameters go to the route itself, and `screen` only serves as the route when no stack
    // is named. Missing parameters become `{}`.
    if (isName(screen)) open(method, isName(stack) ? stack : screen, { ...asObject(params) }, tools);
  };

const navigate: Effect = ({ stack, screen, params }, { navigation }) => {
  if (!isName(screen)) return;
  // With no stack the screen's name serves twice: "Search" navigates to "Search" with `{ screen:
  // 'Search' }`.
  const route = isName(stack) ? stack : screen;
  navigation.navigate(route as 'Root', { screen, params: asObject(params) } as object);
};

const openUrl: Effect = ({ url, openInApp }, { state }) => {
  // The page's `linkUrl` steps in for a missing or empty `url`. `openInApp` has to be exactly
  // `true`; the text "true" doesn't count.
  const address = url || state.params.linkUrl;
  if (isName(address)) return openURL(marketingUrl(address), { openInApp: openInApp === true });
};

const copyToClipboard: Effect = async ({ value }, { queueToast }) => {
  if (!isName(value)) return;
  // The toast waits for the clipboard, so a copy that fails is not announced as done.
  await clipboard.setText(decodeEntities(value));
  queueToast({
    backgroundColor: '$colors-baseWhite',
    renderToast: () => <Text.BodySmall>Your code has been copied!</Text.BodySmall>,
  });
};

/**
 * The download is started but not awaited: the confirmation screen opens at once, and also when
 * nobody is signed in.
 */
const startDownload: Effect = (_, { navigation, store }) => {
  const user = selectCurrentUser(store.getState());
  // It tells of its failures itself.
  if (user) store.dispatch(downloadDatabase(user.id)).catch(() => undefined);
  navigation.navigate('AuthActions', { screen: 'AccountConfirmation' } as object);
};

const signIn: Effect = (_, { navigation, state }) => {
  AnalyticsService.event('account_cta_marketing_upsell');
  const { redirectParams } = state.params;
  // A page's `redirectParams` take the place of `popToTopOnAuth`; the two are not sent together.
  const params = redirectParams ? { redirectParams } : { popToTopOnAuth: true };
  navigation.navigate('AuthActions', { screen: 'SignIn', params } as object);
};

/** What a press does, by the kind that the document names. */
export const effects: Record<string, Effect> = {
  navigate,
  push: direct('push'),
  replace: direct('replace'),
  pushNested: nested('push'),
  replaceNested: nested('replace'),
  // Documents in use count on it to replace.
  navigateNested: nested('replace'),
  goBack: (_, { navigation }) => navigation.goBack(),
  select: ({ params }, { dispatch }) => {
    // Anything but a plain object leaves the page's parameters as they are.
    if (isPlainObject(params)) dispatch({ type: 'UPDATE_PARAMS', payload: params });
  },
  openUrl,
  copyToClipboard,
  downloadDatabase: startDownload,
  signIn,
  // Does nothing where the host gave no `onDismiss`.
  dismiss: (_, { state }) => state.onDismiss?.(),
};
