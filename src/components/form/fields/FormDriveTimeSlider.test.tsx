import { act, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { setReachable } from '@/components/testing/renderKit';
import { renderFields } from '../testing/renderFields';
import { type DriveTimeOrigin, driveTimeSearch, registerDriveTimeSearch } from './driveTime/driveTimeSearch';

const origin = { longitude: -105.123, latitude: 39.568 };
const coords = { longitude: -100, latitude: 40 };
const field = {
  name: 'drive_time',
  type: 'driveTime',
  options: ['', '1h', '2h', '5h', 'any'].map((value) => ({ value, label: `Within ${value}` })),
};
const setStart = jest.fn();
const unregistered = { ...driveTimeSearch };
afterEach(() => {
  setStart.mockClear();
  registerDriveTimeSearch(unregistered);
});

function show(start: DriveTimeOrigin, hasCurrentLocation: boolean, stored?: string) {
  registerDriveTimeSearch({
    extractDriveTimeDuration: (value) => String(value || 'any').split(',')[2] ?? 'any',
    useDriveTimeState: () => start,
    useSetDriveTimeLocation: () => ({
      setDriveTimeLocation: () => undefined,
      hasDriveTimeLocation: Boolean(start.origin),
      hasCurrentLocation,
      coords: hasCurrentLocation ? coords : undefined,
    }),
    updateDriveTimeLocation: (next) => () => setStart(next),
  });
  const { store, form } = renderFields([field], { drive_time: stored });
  const goOnline = (isOnline: boolean) => act(() => setReachable(store, isOnline));
  return { form, goOnline };
}

test('the value follows the start point and the thumb; offline there is no limit', async () => {
  const { form, goOnline } = show({ origin, originName: 'Denver, Colorado' }, true, '-1,2,2h');
  expect(form.values.drive_time).toBe('-1,2,2h');
  goOnline(true);
  expect(form.values.drive_time).toBe('-105.123,39.568,2h');
  const thumb = screen.getByRole('slider');
  expect(thumb.getAttribute('aria-valuetext')).toBe('Within 2h');
  act(() => thumb.focus());
  await userEvent.keyboard('{ArrowLeft}{ArrowLeft}{ArrowLeft}');
  expect(form.values.drive_time).toBe('-105.123,39.568,1h');
  await userEvent.keyboard('{End}');
  expect(form.values.drive_time).toBe('any');
  await userEvent.keyboard('{ArrowLeft}');
  goOnline(false);
  expect([form.values.drive_time, thumb.getAttribute('aria-valuenow')]).toEqual(['any', '4']);
  await userEvent.keyboard('{ArrowLeft}');
  expect(form.values.drive_time).toBe('any');
});

test.each([
  ['no start point', {}, true, true],
  ['the device', { origin, originName: 'Current Location' }, true, true],
  ['a chosen place', { origin, originName: 'Denver, Colorado' }, true, false],
  ['no start point and no position', {}, false, false],
])('a search from %s follows the device or not', (_, start, hasCurrentLocation, follows) => {
  show(start, hasCurrentLocation);
  const here = { origin: coords, originName: 'Current Location', originType: 'nearMe' };
  expect(setStart.mock.calls).toEqual(follows ? [[here]] : []);
});
