import { fireEvent, screen } from '@testing-library/react';
import { act } from 'react';
import { renderKit } from '@/components/testing/renderKit';
import * as audience from '@/marketing/useMarketingAudience';
import { NavigationService } from '@/navigation/NavigationService';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { updateModelsById } from '@/store/models/modelActions';
import { DetoursWidget } from './DetoursWidget';

const detour = (id: string, destinationId: string, formattedDuration?: string) => ({
  id,
  type: 'drivingLinks',
  role: 'detours',
  originId: '7',
  originType: 'Campground',
  destinationId,
  destinationLabel: `Camp ${destinationId}`,
  formattedDuration,
});

function renderWidget(hasSponsor: boolean) {
  jest.spyOn(audience, 'useMarketingAudience').mockReturnValue(hasSponsor);
  const { store } = renderKit(<DetoursWidget campgroundId="7" isClaimed={false} />);
  const drivingLinks = { 1: detour('1', '8', '20 mins'), 2: detour('2', '9'), 3: detour('3', '10', '1 hr') };
  const campgrounds = { 8: { id: '8', type: 'campgrounds', photoUrl: 'https://photos.example/8.jpg' } };
  act(() => {
    store.dispatch(updateModelsById({ drivingLinks, campgrounds } as never));
  });
}

afterEach(() => jest.restoreAllMocks());

test('shows two detours, and opens those that are known', () => {
  const push = jest.spyOn(NavigationService, 'push').mockImplementation();
  const exception = jest.spyOn(AnalyticsService, 'exception').mockImplementation();
  renderWidget(true);
  expect(screen.queryByLabelText('Detour to Camp 10')).toBeNull();
  expect(screen.getByText('20 mins away')).toBeTruthy();
  expect(exception.mock.calls.map(([name]) => name)).toEqual(['detour_card_missing_fields']);

  fireEvent.click(screen.getByLabelText('Detour to Camp 8'));
  expect(push).toHaveBeenCalledWith('MainCampgroundDetails', expect.objectContaining({ campgroundId: '8' }));
  fireEvent.click(screen.getByLabelText('Detour to Camp 9'));
  expect(push).toHaveBeenCalledTimes(1);
  expect(exception).toHaveBeenLastCalledWith('detour_card_missing_destination', expect.any(Error), {
    campgroundId: '7',
    destinationCampgroundId: '9',
  });
});

test('without a sponsor there is no box', () => {
  renderWidget(false);
  expect(screen.queryByText('Detours Nearby')).toBeNull();
});
