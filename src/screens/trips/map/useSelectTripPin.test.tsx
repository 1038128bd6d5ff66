import { act } from '@testing-library/react';
import { renderKit } from '@/components/testing/renderKit';
import { useAppSelector } from '@/store/react';
import { updateUI } from '@/store/ui/uiSlice';
import { selectTripUI } from '../state/tripUISelectors';
import { updateTripUI } from '../state/updateTripUI';
import { useSelectTripPin } from './useSelectTripPin';

const pin = (id: string, type: string, index = 0) => ({
  id: undefined,
  geometry: { type: 'Point', coordinates: [-110, 40] },
  properties: { id, type, index },
});

let press: ReturnType<typeof useSelectTripPin>;
function Pins() {
  press = useSelectTripPin(useAppSelector(selectTripUI)?.selectedWaypointCarouselResult);
  return null;
}

function openTrip() {
  const { store } = renderKit(<Pins />);
  act(() => void store.dispatch(updateUI({ displayedTripId: '1' })));
  const getSelected = () => {
    const ui = selectTripUI(store.getState() as never);
    return [ui?.selectedWaypointCarouselResult?.id, ui?.selectedFuelStationCarouselResult?.id];
  };
  return { store, getSelected, tap: (...features: object[]) => act(() => press({ features })) };
}

test('a pin takes the selection from one of the other kind, and stacked pins take turns', () => {
  const { getSelected, tap } = openTrip();
  tap(pin('5', 'waypoints'));
  expect(getSelected()).toEqual(['5', undefined]);
  tap(pin('5', 'fuelStations'));
  expect(getSelected()).toEqual([undefined, '5']);

  const stack = [pin('6', 'waypoints', 1), pin('7', 'waypoints', 2)];
  const order = [1, 2, 3].map(() => {
    tap(...stack);
    return getSelected()[0];
  });
  expect(order).toEqual(['6', '7', '6']);
});

test('pins rest while a custom stop is placed', () => {
  const { store, getSelected, tap } = openTrip();
  act(() => void store.dispatch(updateTripUI({ activeMode: 'customStop' }) as never));
  tap(pin('5', 'waypoints'));
  expect(getSelected()).toEqual([undefined, undefined]);
});
