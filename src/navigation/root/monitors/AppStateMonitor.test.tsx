import { act, render } from '@testing-library/react';
import { AppState, type AppStateStatus } from 'react-native';
import { Provider } from 'react-redux';
import { connectFakeApi } from '@/actions/testing/createTestStore';
import { flush } from '@/actions/testing/FakeApi';
import { postWaterStation } from '@/actions/write';
import { selectModelsPendingSave } from '@/store/models/modelsSelectors';
import { AppStateMonitor } from './AppStateMonitor';

test('what got lost while the app counted as online is sent when the user comes back to the app', async () => {
  let change: (state: AppStateStatus) => void = () => undefined;
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    change = listener as typeof change;
    return { remove: () => undefined } as never;
  });
  const { api, store } = connectFakeApi();
  render(
    <Provider store={store}>
      <AppStateMonitor />
    </Provider>,
  );
  const getWaiting = () => selectModelsPendingSave(store.getState());

  const saved = store.dispatch(postWaterStation({ type: 'waterStations', latitude: 44, longitude: -121 }));
  await flush();
  api.exchanges[0].lose();
  await saved;
  expect(getWaiting()).toHaveLength(1);

  act(() => change('background'));
  await flush();
  expect(api.exchanges).toEqual([]);
  act(() => change('active'));
  await api.answerAll();
  expect(getWaiting()).toEqual([]);
  expect(api.requests).toEqual(['POST water-stations']);
});
