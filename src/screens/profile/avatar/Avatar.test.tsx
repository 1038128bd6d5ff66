import { act, fireEvent, screen } from '@testing-library/react';
import { renderKit } from '@/components/testing/renderKit';
import { NavigationService } from '@/navigation/NavigationService';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { setSession } from '@/store/session/sessionSlice';
import Avatar from '.';

test('an avatar leads to the person, the own one to the Me tab, and a disabled one nowhere', () => {
  const push = jest.spyOn(NavigationService, 'push').mockImplementation();
  const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation();
  const event = jest.spyOn(AnalyticsService, 'event').mockImplementation();
  const clock = jest.spyOn(performance, 'now');
  const session = { authToken: 'a', refreshToken: 'r', userId: '1', slug: 'ann', email: 'ann@example.com' };
  const { store, container } = renderKit(
    <>
      <Avatar userId="1" name="Ann" size="xLarge" />
      <Avatar userId="2" name="Ben" size="xLarge" isOrvo />
      <Avatar size="xLarge" />
      <Avatar disabled userId="3" name="Cal" size="xLarge" />
    </>,
  );
  act(() => void store.dispatch(setSession(session)));
  // Quick presses count as one.
  ['Profile of Ben', 'Profile of Ann', 'Profile'].forEach((name, index) => {
    clock.mockReturnValue(10_000 * (index + 1));
    fireEvent.click(screen.getByRole('button', { name }));
  });
  expect(push.mock.calls).toEqual([['Profile', { userId: '2' }]]);
  expect(navigate.mock.calls).toEqual([
    [
      'Root',
      { screen: 'Me', params: { screen: 'Me', params: { screen: 'MeTabs', params: { screen: 'Me' } } } },
    ],
  ]);
  expect(event).toHaveBeenCalledWith('avatar_click', expect.objectContaining({ userId: 'anonymous' }));
  expect(screen.queryByLabelText('Profile of Cal')).toBeNull();
  expect(container.querySelectorAll('[aria-label="ORVO member"]')).toHaveLength(1);
});
