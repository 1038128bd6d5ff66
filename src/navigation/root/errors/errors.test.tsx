import { render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { store } from '@/store/store';
import { describeRenderError } from './describeRenderError';
import { ErrorBoundary } from './ErrorBoundary';

function Broken(): never {
  throw Object.assign(new Error('No such map'), { code: 42 });
}

test('a render error puts the error screen in place of everything and is reported once', () => {
  jest.spyOn(console, 'error').mockImplementation();
  const exception = jest.spyOn(AnalyticsService, 'exception').mockImplementation();
  render(
    <Provider store={store}>
      <ErrorBoundary>
        <Broken />
      </ErrorBoundary>
    </Provider>,
  );
  expect(screen.getByText('Uh-Oh!')).toBeTruthy();
  expect(screen.getByText('Error: No such map')).toBeTruthy();
  expect(exception).toHaveBeenCalledTimes(1);
  expect(exception).toHaveBeenCalledWith(
    'global-error-catch',
    expect.any(Error),
    expect.objectContaining({ message: 'No such map', error_code: 42 }),
  );
});

test('the report names the component and skips what cannot be read', () => {
  const error = Object.assign(new Error('x'), { retry: () => undefined, empty: null });
  Object.defineProperty(error, 'broken', {
    get() {
      throw new Error('unreadable');
    },
  });
  const report = describeRenderError(error, '\n    in MapView\n    in App\n');
  expect(report).toMatchObject({ errorComponent: 'MapView', componentStackArray: ['in MapView', 'in App'] });
  expect(Object.keys(report).filter((key) => key.startsWith('error_'))).toEqual([]);
  expect(describeRenderError(error, null)).toMatchObject({
    errorComponent: 'Unknown',
    componentStackArray: [],
  });
});
