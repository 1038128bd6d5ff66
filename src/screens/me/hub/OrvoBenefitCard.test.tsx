import { act, fireEvent, screen } from '@testing-library/react';
import { BottomSheetProvider } from '@/components';
import { renderKit } from '@/components/testing/renderKit';
import { NavigationService } from '@/navigation/NavigationService';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { RemoteConfigService } from '@/services/remoteConfig';
import { ORVO_BENEFIT_CARDS, ORVO_BENEFIT_SIMPLIFIED_CARDS } from './benefits';
import { OrvoBenefitCard } from './OrvoBenefitCard';

const event = jest.spyOn(AnalyticsService, 'event').mockImplementation();
const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation();

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

async function press(type: string, isSimplified = false) {
  jest
    .spyOn(RemoteConfigService, 'getRemoteValue')
    .mockReturnValue({ showSimplifiedOrvoBenefitPage: isSimplified });
  const cards = isSimplified ? ORVO_BENEFIT_SIMPLIFIED_CARDS : ORVO_BENEFIT_CARDS;
  renderKit(
    <BottomSheetProvider>
      {cards.map((benefit) => (
        <OrvoBenefitCard key={benefit.type} {...benefit} />
      ))}
    </BottomSheetProvider>,
  );
  // The sheet comes with code of its own.
  await act(async () => undefined);
  fireEvent.click(screen.getByTestId(`navigate_to_orvo_benefits_${type}`));
  act(() => void jest.advanceTimersByTime(1500));
}

test.each([
  [
    'free_camping_locations',
    'profile_freecamping_open',
    'SearchFilters',
    /"free_camping_locations":"dispersed/,
  ],
  ['drive_time', 'profile_drivetime_open', 'Search', /"showDriveTimeDrawer":true/],
  ['map_layers', 'profile_maplayers_open', 'Search', /"Search"/],
  ['bookings', 'profile_bookings_open', 'SearchFilters', /"booking_method":"instant,request"/],
])('%s leads to its tool', async (type, eventID, target, params) => {
  await press(type);
  expect(event.mock.calls.map(([name]) => name)).toContain(`${eventID}_click`);
  expect(event).toHaveBeenCalledWith('feature_card_click', {
    buttonName: expect.any(String),
    isOrvoUser: true,
  });
  const last = JSON.stringify(navigate.mock.lastCall);
  expect(last).toContain(`"screen":"${target}"`);
  expect(last).toMatch(params);
});

test('the short row of the trip planner only reports its press', async () => {
  await press('trips', true);
  expect(event).toHaveBeenCalledWith('feature_card_click', { buttonName: 'Trip Planner', isOrvoUser: true });
  expect(navigate).not.toHaveBeenCalled();
});
