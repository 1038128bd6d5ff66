import { act, fireEvent, screen } from '@testing-library/react';
import { selectAmenitiesSheetToggle } from '@/store/ui/uiSelectors';
import { renderKit } from '../testing/renderKit';
import { Text } from '../text';
import { type BottomSheetControls, BottomSheetProvider, useBottomSheet } from '.';
import './Sheet';
import { snapHeight } from './snapHeight';

let sheet: BottomSheetControls;

function Opener() {
  sheet = useBottomSheet();
  return null;
}

test.each([
  ['fits', 300, 40, 340],
  ['is too high', 920, 40, 950],
  ['is not measured yet', 0, 0, 970],
])('a sheet whose content %s', (_, contentHeight, headerHeight, expected) => {
  expect(snapHeight({ contentHeight, headerHeight, frameHeight: 1000, bottomPadding: 20 })).toBe(expected);
});

test('the nearest sheet shows the last content, with its title, toggle and count', async () => {
  const { store } = renderKit(
    <BottomSheetProvider>
      <Opener />
    </BottomSheetProvider>,
  );
  expect(sheet.isPresented).toBe(false);
  await act(async () => {
    sheet.show({ content: () => <Text.Body>first</Text.Body> });
    sheet.show({
      content: () => <Text.Body>second</Text.Body>,
      title: 'Amenities',
      toggleSelector: selectAmenitiesSheetToggle,
      countSelector: () => undefined,
    });
  });
  expect(sheet.isPresented).toBe(true);
  expect(screen.queryByText('first')).toBeNull();
  expect(screen.getByText('second')).toBeTruthy();
  expect(screen.getByText('0')).toBeTruthy();
  fireEvent.click(screen.getByTestId('bottom_sheet_toggle'));
  expect(selectAmenitiesSheetToggle(store.getState() as never)).toBe(true);
});

test('the keyboard does not stop at what lies beside a sheet', async () => {
  renderKit(
    <BottomSheetProvider>
      <Opener />
    </BottomSheetProvider>,
  );
  await act(async () => sheet.show({ content: () => <Text.Body>first</Text.Body>, backdrop: true }));
  const beside = screen.getByRole('button', { name: 'Close' });
  expect([beside, beside.parentElement].map((element) => element?.tabIndex)).toEqual([-1, -1]);
});
