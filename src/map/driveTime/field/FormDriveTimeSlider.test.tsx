import { act, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { renderFields } from '@/components/form/testing/renderFields';
import { setReachable } from '@/components/testing/renderKit';
import { defaultGeoPosition, updateGeolocationStatus } from '../../geolocation/geolocationSlice';
import { updateAppliedSearch } from '../../search/updateAppliedSearch';
import { driveTimeField } from './driveTimeField';

const origin = { longitude: -105.123, latitude: 39.568 };
const device = { longitude: -100, latitude: 40 };
const denver = { origin, originName: 'Denver, Colorado' };
const field = {
  name: 'drive_time',
  type: 'driveTime',
  options: ['', '1h', '2h', '5h', 'any'].map((value) => ({ value, label: `Within ${value}` })),
};

function show(driveTime: object, stored?: string) {
  const { store, form } = renderFields([field], { drive_time: stored }, driveTimeField);
  act(() => void store.dispatch(updateAppliedSearch({ driveTime }) as never));
  const goOnline = (isOnline: boolean) => act(() => setReachable(store, isOnline));
  const getStart = () => store.getState().searchConfig.appliedSearch.search_tab?.driveTime;
  const locate = () =>
    act(() => {
      const coords = { ...defaultGeoPosition.coords, ...device };
      store.dispatch(updateGeolocationStatus({ ...defaultGeoPosition, coords }));
    });
  return { form, goOnline, getStart, locate };
}

test('the value follows the start point and the thumb; offline there is no limit', async () => {
  const { form, goOnline } = show(denver, '-1,2,2h');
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
  ['no start point', {}, device],
  ['the device', { origin, originName: 'Current Location' }, device],
  ['a chosen place', denver, origin],
])('a search from %s follows the device or not', (_, start, expected) => {
  const { getStart, locate } = show(start);
  locate();
  expect(getStart()?.origin).toEqual(expected);
});
