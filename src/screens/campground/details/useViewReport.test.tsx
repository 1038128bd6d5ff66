import { renderHook } from '@testing-library/react';
import { Provider } from 'react-redux';
import { createTestStore } from '@/actions/testing/createTestStore';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import type { PlaceDetails } from './useCampground';
import { useViewReport } from './useViewReport';

const place = { id: '12', type: 'campgrounds', partner: 'premium', operatorId: '7' } as PlaceDetails;

test.each([
  ['a stored place at once', place],
  ['another one when it arrives', {}],
])('reports %s, and only once', (_, first) => {
  const event = jest.spyOn(AnalyticsService, 'event').mockImplementation();
  const store = createTestStore();
  const { rerender } = renderHook((current: PlaceDetails) => useViewReport('12', current), {
    initialProps: first,
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  const report = [
    ['campground_view_event', place],
    ['view_premium_partner_campground', { id: '12' }],
  ];
  expect(event.mock.calls).toEqual('id' in first ? report : []);
  rerender(place);
  rerender({ ...place, rating: 4 });
  expect(event.mock.calls).toEqual(report);
  expect(store.getState().history.campgrounds).toEqual(['12']);
  expect(store.getState().uiPersisted.screenViews).toEqual({ CampgroundDetails: 1 });
  event.mockRestore();
});
