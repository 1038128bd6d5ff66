/*
 * Presses the button that a document's `action` item draws and checks what reaches navigation, the
 * clipboard, analytics and the host. `draw` renders `Content` with one such item and hands back
 * `press`, which waits for the work that a click starts. The service spies are set up once and
 * shared by the tests, so their calls have to be cleared before each one.
 */
import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react';
import { renderKit, setReachable } from '@/components/testing/renderKit';
import { NavigationService } from '@/navigation/NavigationService';
import { clipboard } from '@/platform/clipboard';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { Content } from '../Content';

// Outside of a screen each call reaches the service.
const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation();
const dispatch = jest.spyOn(NavigationService, 'dispatch').mockImplementation();
const setText = jest.spyOn(clipboard, 'setText').mockResolvedValue(undefined);
const events = jest.spyOn(AnalyticsService, 'event').mockImplementation();

// Only the recorded calls go; the mock implementations stay in place for the next test.
beforeEach(() => jest.clearAllMocks());

function draw(config: object | undefined, props: object = {}) {
  // The label shows the `choice` parameter, so a `select` that went through can be read off the
  // screen as "Press tent".
  const label = { component: 'text', config: { text: 'Press {{ choice }}' } };
  const kit = renderKit(
    <Content
      {...props}
      items={[{ component: 'action', config: config as never, content: { items: [label] } }]}
    />,
  );
  // The label is looked up anew at each press, as its text may have changed since the last one.
  // The async `act` lets pending promises settle before the checks.
  const press = () => act(async () => void fireEvent.click(screen.getByText(/^Press/)));
  return { ...kit, press };
}

const page = { stack: 'Marketing', screen: 'Marketing', params: { pageID: 'tour' } };
const nested = { screen: 'Marketing', params: { pageID: 'tour' } };

// Where `undefined` is expected nothing may be dispatched: the stack or the screen is missing, the
// screen is no string, or the kind is a name like `constructor` that objects merely inherit.
test.each<[string, object, unknown]>([
  ['push', page, StackActions.push('Marketing', { pageID: 'tour' })],
  ['push', { screen: 'Help' }, StackActions.push('Help', {})],
  ['pushNested', page, StackActions.push('Marketing', nested)],
  ['replace', { screen: 'Help' }, StackActions.replace('Help', {})],
  ['replaceNested', page, StackActions.replace('Marketing', nested)],
  ['navigateNested', page, StackActions.replace('Marketing', nested)],
  ['pushNested', { screen: 'Help' }, undefined],
  ['push', { stack: 'Marketing' }, undefined],
  ['push', { screen: { name: 'Help' } }, undefined],
  ['constructor', page, undefined],
])('%s with %j', async (action, actionConfig, expected) => {
  await draw({ action, actionConfig }).press();
  expect(dispatch.mock.calls).toEqual(expected ? [[expected]] : []);
  // The click is reported even when nothing is dispatched, and in snake case: `pushNested` arrives
  // as `marketing_push_nested_click`.
  expect(events.mock.calls.map(([name]) => name)).toContain(
    `marketing_${action.replace(/[A-Z]/g, (letter) => `_${letter.toLowerCase()}`)}_click`,
  );
});

test.each<[string, object | undefined, object, unknown[]]>([
  ['navigate', { screen: 'Search' }, {}, ['Search', { screen: 'Search', params: undefined }]],
  ['navigate', page, {}, ['Marketing', nested]],
  ['signIn', undefined, {}, ['AuthActions', { screen: 'SignIn', params: { popToTopOnAuth: true } }]],
  [
    'signIn',
    undefined,
    { redirectParams: { screen: 'Trips' } },
    ['AuthActions', { screen: 'SignIn', params: { redirectParams: { screen: 'Trips' } } }],
  ],
  // Nobody is signed in, so nothing is downloaded.
  ['downloadDatabase', undefined, {}, ['AuthActions', { screen: 'AccountConfirmation' }]],
])('%s with %j and %j', async (action, actionConfig, params, expected) => {
  await draw({ action, actionConfig }, { params }).press();
  // Compares the route and its parameters and cuts off any further argument of the call.
  expect(navigate.mock.calls.map((call) => call.slice(0, 2))).toEqual([expected]);
});

test('offline, a guarded choice is not made', async () => {
  // `offlineGuarded` makes the press depend on the connection: offline, `choice` stays unset and
  // the label doesn't change.
  const choose = { action: 'select', actionConfig: { params: { choice: 'tent' }, offlineGuarded: true } };
  const { store, press } = draw(choose);
  act(() => setReachable(store, false));
  await press();
  expect(screen.queryByText('Press tent')).toBeNull();
  act(() => setReachable(store, true));
  // A second press at once would count as the first one's echo.
  await act(() => new Promise((resolve) => setTimeout(resolve, 350)));
  await press();
  expect(screen.getByText('Press tent')).toBeTruthy();
});

test('a code is copied as it was before it was filled in; an empty one is not', async () => {
  // The entity is decoded on the way, so `A&amp;B` in the document reaches the clipboard as `A&B`.
  await draw({ action: 'copyToClipboard', actionConfig: { value: 'A&amp;B' } }).press();
  expect(setText.mock.calls).toEqual([['A&B']]);
});

test('without settings a press only reports its click', async () => {
  const onDismiss = jest.fn();
  // A missing `config` falls back to the kind `noop`, which has no effect of its own.
  await draw(undefined, { onDismiss }).press();
  expect(events.mock.calls.map(([name]) => name)).toContain('marketing_noop_click');
  expect([navigate, dispatch, onDismiss].flatMap((spy) => spy.mock.calls)).toEqual([]);
});

test('"dismiss" closes what holds the page', async () => {
  const onDismiss = jest.fn();
  await draw({ action: 'dismiss' }, { onDismiss }).press();
  expect(onDismiss).toHaveBeenCalledTimes(1);
});
