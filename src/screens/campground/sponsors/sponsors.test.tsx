import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen } from '@testing-library/react';
import { renderKit } from '@/components/testing/renderKit';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { RemoteConfigService } from '@/services/remoteConfig';
import { CampgroundToyotaAd } from './CampgroundToyotaAd';
import { isInWindow } from './isInWindow';

const frame = { width: 375, height: 667 };

test.each([
  ['not measured yet', { top: 0, bottom: 0, right: 0 }, false],
  ['from edge to edge', { top: 0, bottom: 667, right: 375 }, true],
  ['partly under the status bar', { top: -1, bottom: 40, right: 300 }, false],
  ['partly below the window', { top: 640, bottom: 668, right: 300 }, false],
  ['pushed to the right', { top: 10, bottom: 40, right: 376 }, false],
  ['pushed off to the left', { top: 10, bottom: 40, right: 0 }, false],
])('a view %s', (_, rect, expected) => {
  expect(isInWindow(rect, frame)).toBe(expected);
});

describe('the sponsor of free camping', () => {
  const Stack = createNativeStackNavigator();
  const requested = jest.fn(async (_url: string) => new Response());
  const events: string[] = [];
  let top = 900;

  beforeEach(() => {
    jest.useFakeTimers({ now: 1700 });
    global.fetch = requested as unknown as typeof fetch;
    jest.spyOn(AnalyticsService, 'event').mockImplementation((name) => void events.push(name));
    jest.spyOn(HTMLElement.prototype, 'offsetWidth', 'get').mockReturnValue(375);
    // The window is as high as its root element.
    jest.spyOn(HTMLElement.prototype, 'offsetHeight', 'get').mockImplementation(function (this: HTMLElement) {
      return this === document.documentElement ? 667 : 30;
    });
    jest.spyOn(HTMLElement.prototype, 'offsetTop', 'get').mockImplementation(() => top);
  });
  afterEach(() => {
    jest.useRealTimers();
    jest.restoreAllMocks();
  });

  const draw = (config: object | undefined) => {
    jest.spyOn(RemoteConfigService, 'getRemoteValue').mockReturnValue(config);
    renderKit(
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Page" component={CampgroundToyotaAd} />
        </Stack.Navigator>
      </NavigationContainer>,
    );
  };
  const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

  test('counts one impression when all of it is on the screen', async () => {
    draw({
      showToyotaCampgroundAd: true,
      toyotaAdPixelUri: 'https://a.example/p?at=[timestamp]&or=[timestamp]',
      toyotaKantarAdPixelUri: 'https://b.example/p',
    });
    await pass(1100);
    expect(screen.getByText('FREE CAMPING SPONSORED BY')).toBeTruthy();
    expect(requested).not.toHaveBeenCalled();
    for (top of [300, 900, 300]) await pass(1100);
    expect(requested.mock.calls.map(([url]) => url)).toEqual([
      expect.stringMatching(/^https:\/\/a\.example\/p\?at=\d+&or=\[timestamp\]$/),
      'https://b.example/p',
    ]);
    expect(events.filter((name) => name === 'toyota_image_view_verification')).toHaveLength(1);
  });

  test.each([undefined, { showToyotaCampgroundAd: false }])('is not there with %o', async (config) => {
    draw(config);
    await pass(1100);
    expect(screen.queryByText(/SPONSORED/)).toBeNull();
  });
});
