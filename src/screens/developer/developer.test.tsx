/*
 * Covers three things: swapping the host of an API address, hiding the developer row in
 * production, and reporting awkward records. The address cases call a plain function, while the
 * other two render components on the app's real store. Those two also change shared module
 * objects, the build settings and the analytics service.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { sentryMiddleware } from '@/services/analytics/outlets/sentry/sentryMiddleware';
import { store } from '@/store/store';
import { buildSettings } from '@/utils/buildSettings';
import { DevActions } from './DevActions';
import { getApiUrlOn } from './environment/getApiUrlOn';
import { SentryDevActionsScreen } from './SentryDevActionsScreen';

/**
 * Given up front because SafeAreaProvider holds back its children until it has insets, and no
 * native side measures them in a test.
 */
const metrics = {
  frame: { x: 0, y: 0, width: 375, height: 667 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

test.each([
  ['https://www.quarvel.example/api/v2', 'https://new.host/api/v2'],
  ['https://api.quarvel.example/api', 'https://new.host/api'],
  ['http://localhost:4600/api', 'https://new.host/api'],
])('%s on a new host is %s', (address, expected) => {
  expect(getApiUrlOn('new.host', address)).toBe(expected);
});

test('a production build has no panel', async () => {
  // The settings object is shared, so the old value is kept here and put back at the end.
  const env = buildSettings.ENV;
  buildSettings.ENV = 'prod';
  const view = render(
    <Provider store={store}>
      <DevActions />
    </Provider>,
  );
  // Lets pending effects and promise callbacks run first, so that a row appearing late would also
  // be noticed.
  await act(async () => undefined);
  expect(view.container.textContent).toBe('');
  buildSettings.ENV = env;
});

test('the worst records reach the crash reports without harm, press after press', () => {
  const sent: string[] = [];
  AnalyticsService.use(sentryMiddleware(AnalyticsService));
  AnalyticsService.use((message) => void sent.push(String(message.event)));
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={metrics}>
        <SentryDevActionsScreen />
      </SafeAreaProvider>
    </Provider>,
  );
  const names = [
    'Trigger Circular Reference Error',
    'Trigger Sentry.withScope$argument_0 Error',
    'Trigger Sentry Error with Problematic Params',
    'Trigger Non-Error Object',
  ];
  // All four presses happen in one render, so reporting that broke on one record would lose the
  // events of those after it.
  for (const name of names) fireEvent.click(screen.getByText(name));
  // The filter drops names ending in 'click' and those without 'test', which leaves the reports
  // themselves. toEqual then demands exactly one for each press, in the order pressed.
  expect(sent.filter((name) => name.includes('test') && !name.endsWith('click'))).toEqual([
    'circular_reference_test',
    'test_sentry_withscope_error',
    'test_adjust_like_error',
    'non_error_object_test',
  ]);
});
