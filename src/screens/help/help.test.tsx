/*
 * Checks that help rows report and navigate, and that the identifiers depend on debug mode. The
 * services are spied on and silenced, so no event or navigation really happens.
 */
import { cleanup, fireEvent, screen } from '@testing-library/react';
import { renderKit } from '@/components/testing/renderKit';
import { NavigationService } from '@/navigation/NavigationService';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { turnOnDebugMode } from '@/services/debugMode';
import { PRIVACY_POLICY } from '@/services/links';
import { AppVersion } from './AppVersion';
import { HelpCenter } from './HelpCenter';

test('a help row reports its press and opens its page', () => {
  const event = jest.spyOn(AnalyticsService, 'event').mockImplementation();
  const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation();
  renderKit(<HelpCenter deleteAccount />);
  fireEvent.click(screen.getByText('Privacy Policy'));
  // The event name is built from the row's `eventID`: 'Privacy Policy' becomes
  // 'table_row_privacy_policy_click'.
  expect(event.mock.calls.map(([name]) => name)).toContain('table_row_privacy_policy_click');
  expect(navigate).toHaveBeenCalledWith('MagazineView', {
    type: 'legal',
    link: PRIVACY_POLICY,
    headerTitle: 'Privacy Policy',
  });
  fireEvent.click(screen.getByText('Delete Account'));
  expect(navigate.mock.lastCall?.[0]).toBe('DeleteAccount');
});

test('the identifiers show in debug mode only', () => {
  const isShown = () => {
    // The earlier render has to go first, or its text would still be found beside the new one.
    cleanup();
    renderKit(<AppVersion />);
    return screen.queryByText('Copy Device Unique ID:') !== null;
  };
  // Debug mode is turned on only after this check, since nothing here turns it off again.
  expect(isShown()).toBe(false);
  turnOnDebugMode();
  expect(isShown()).toBe(true);
});
