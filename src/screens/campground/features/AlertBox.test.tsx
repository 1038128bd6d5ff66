import { fireEvent, screen } from '@testing-library/react';
import { renderKit } from '@/components/testing/renderKit';
import type { Alert } from '@/store/models/resources';
import { AlertBox } from './AlertBox';

const alert = (id: string, alertType: string, body?: string): Alert => ({
  id,
  type: 'alerts',
  alertType,
  body,
});

test('a closure leads, and the details replace the summary while they show', () => {
  const alerts = [alert('1', 'closure'), alert('2', 'fire', 'No fires.\n '), alert('3', 'bears', 'Lock up.')];
  renderKit(<AlertBox id="12" alerts={alerts} />);
  expect(screen.getByText('Campground closed for season')).toBeTruthy();
  expect(screen.getByText('Warning 3 alerts in effect')).toBeTruthy();

  fireEvent.click(screen.getByTestId('12_toggle_details'));
  expect(screen.queryByText('There are 3 warnings in effect')).toBeNull();
  expect([screen.getByText('No fires.').textContent, screen.getByText('Lock up.').textContent]).toEqual([
    'No fires.',
    'Lock up.',
  ]);
});

test('a single warning is told of in the singular', () => {
  renderKit(<AlertBox id="12" alerts={[alert('1', 'fire')]} />);
  expect(screen.getByText('Warning 1 alert in effect')).toBeTruthy();
  expect(screen.getByText('There is a warning in effect')).toBeTruthy();
  expect(screen.queryByText('Campground closed for season')).toBeNull();
});
