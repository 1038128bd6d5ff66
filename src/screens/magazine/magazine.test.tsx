import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen } from '@testing-library/react';
import { renderKit } from '@/components/testing/renderKit';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import * as urls from '@/services/urls';
import { updateMagazineContent } from '@/store/magazine/magazineSlice';
import { buildSettings } from '@/utils/buildSettings';
import { type MagazineParams, MagazineViewStack } from './MagazineViewStack';

const Stack = createNativeStackNavigator<ParamListBase>();

const show = (params: MagazineParams) =>
  renderKit(
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Viewer" component={MagazineViewStack} initialParams={params} />
      </Stack.Navigator>
    </NavigationContainer>,
  );

const getFrame = () => screen.getByTestId<HTMLIFrameElement>('webView');

test('the slugs of an article open its page', () => {
  show({ category: 'stories', title: 'first-night-alone' });
  expect(getFrame().src).toBe(`${buildSettings.API_HOST}/magazine/stories/first-night-alone`);
  expect(screen.getByText('First night alone')).toBeTruthy();
});

test('a stored page shows without a request, and its links stay inside or leave', async () => {
  const event = jest.spyOn(AnalyticsService, 'event').mockImplementation();
  const openURL = jest.spyOn(urls, 'openURL').mockImplementation();
  const link = 'https://quarvel.com/pages/1';
  const { store } = show({ link, type: 'legal', headerTitle: 'Terms' });
  await act(async () => void store.dispatch(updateMagazineContent({ html: '<h2>Stored terms</h2>' }, link)));
  expect(getFrame().srcdoc).toContain('Stored terms');
  expect(getFrame().getAttribute('sandbox')).not.toContain('allow-same-origin');

  const press = (openLink: string, source: Window | null = getFrame().contentWindow) =>
    act(() => void window.dispatchEvent(new MessageEvent('message', { source, data: { openLink } })));
  press('tel:+15550100');
  press('http://other.example/');
  press('https://evil.example/', window);
  expect(openURL.mock.calls).toEqual([['tel:+15550100'], ['http://other.example/']]);
  expect(getFrame().srcdoc).toContain('Stored terms');
  press('https://quarvel.com/more');
  expect(getFrame().src).toBe('https://quarvel.com/more');
  expect(event).toHaveBeenCalledWith('magazine-request-handled', { url: 'tel:+15550100' });
});
