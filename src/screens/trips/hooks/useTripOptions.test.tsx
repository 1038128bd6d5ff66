import { act, fireEvent, screen } from '@testing-library/react';
import { BottomSheetContext, type BottomSheetOptions } from '@/components';
import { renderKit, setReachable } from '@/components/testing/renderKit';
import { NavigationService } from '@/navigation/NavigationService';
import { selectPromptConfig } from '@/navigation/prompt/promptSlice';
import { signIn, withModels } from '@/store/testing/stateAfter';
import { updateUI } from '@/store/ui/uiSlice';
import { useTripOptions } from './useTripOptions';

let sheet: BottomSheetOptions | undefined;
const controls = {
  show: (options: BottomSheetOptions) => {
    sheet = options;
  },
  dismiss: jest.fn(),
  isPresented: false,
};

function Opener() {
  const { show } = useTripOptions();
  return (
    <button type="button" onClick={show}>
      open
    </button>
  );
}

function openMenu(trip: object) {
  const { store, rerender } = renderKit(<Opener />);
  act(() => {
    setReachable(store, true);
    store.dispatch(signIn);
    store.dispatch(withModels({ id: '3', type: 'trips', name: 'North', ...trip }));
    store.dispatch(updateUI({ displayedTripId: '3' }));
  });
  const draw = () =>
    rerender(
      <BottomSheetContext.Provider value={controls}>
        <Opener />
        {sheet?.content(0, () => undefined)}
      </BottomSheetContext.Provider>,
    );
  draw();
  fireEvent.click(screen.getByText('open'));
  draw();
  return store;
}

const titles = [
  'Update My Trip',
  'Edit Trip Settings',
  'Download Trip Maps',
  'Share My Trip',
  'Share This Trip',
  'Export to Google Maps',
  'Delete this Trip',
];

test.each([
  ['the owner of a recommended trip', { userId: '7', recommendStops: true }, [0, 1, 2, 3, 5, 6]],
  ['the owner of a blank trip', { userId: '7' }, [1, 2, 3, 5, 6]],
  ['a visitor', { userId: '8', recommendStops: true }, [2, 4, 5]],
])('what the menu offers %s', (_who, trip, shown) => {
  openMenu(trip);
  expect(titles.filter((title) => screen.queryByText(title))).toEqual(shown.map((index) => titles[index]));
});

test('a trip without a route leaves the choice of the area to the user', () => {
  const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation();
  openMenu({});
  fireEvent.click(screen.getByText('Download Trip Maps'));
  expect(navigate).toHaveBeenCalledWith('OfflineAreaSelection', {
    screen: 'OfflineAreaSelection',
    params: {},
  });
});

test('a trip is deleted after a question, and its screen closes at once', () => {
  const goBack = jest.spyOn(NavigationService, 'goBack').mockImplementation();
  const store = openMenu({ userId: '7' });
  fireEvent.click(screen.getByText('Delete this Trip'));
  const prompt = selectPromptConfig(store.getState());
  expect(prompt).toMatchObject({ title: 'Delete Trip' });
  expect(goBack).not.toHaveBeenCalled();
  act(() => prompt?.rightButtonConfig.action?.());
  expect(goBack).toHaveBeenCalled();
  expect(store.getState().ui.displayedTripId).toBeNull();
});
