import { configureStore } from '@reduxjs/toolkit';
import { render } from '@testing-library/react';
import type { ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { ActionTypes } from '@/store/ActionTypes';
import { slicesReducer } from '@/store/slicesReducer';

const metrics = {
  frame: { x: 0, y: 0, width: 375, height: 667 },
  insets: { top: 20, right: 0, bottom: 0, left: 0 },
};

/** Renders with what every component of the kit may count on: a store and the safe area. */
export function renderKit(element: ReactNode) {
  const store = configureStore({
    reducer: slicesReducer,
    middleware: (getDefault) => getDefault({ serializableCheck: false, immutableCheck: false }),
  });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={metrics}>{children}</SafeAreaProvider>
    </Provider>
  );
  return { store, ...render(element, { wrapper }) };
}

type KitStore = ReturnType<typeof renderKit>['store'];

export function setReachable(store: KitStore, isInternetReachable: boolean) {
  store.dispatch({ type: ActionTypes.UPDATE_NETWORK_STATUS, payload: { isInternetReachable } });
}
