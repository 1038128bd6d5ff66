/*
 * Takes the pin instructions through both ways of opening, once with the box ticked and once
 * without. The first visit to customStop mode shows them, closing keeps them away on the next
 * visit, and asking brings them back without the box. The setting is expected to be stored in the
 * ticked run alone.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';
import { renderKit } from '@/components/testing/renderKit';
import { selectShouldHideCustomStopInfo } from '@/store/orvo/orvoSelectors';
import { updateUI } from '@/store/ui/uiSlice';
import { updateTripUI } from '../state/updateTripUI';
import { CustomStopInfo } from './CustomStopInfo';

/**
 * Host sets this when it renders, so the test can ask for the instructions from outside.
 */
let ask: () => void;
function Host() {
  const [isAsked, setIsAsked] = useState(false);
  ask = () => setIsAsked(true);
  return <CustomStopInfo shouldShow={isAsked} setShouldShow={setIsAsked} />;
}

test.each([true, false])('ticked: %s', (isTicked) => {
  const { store } = renderKit(<Host />);
  const setMode = (activeMode: 'customStop' | 'summary') =>
    act(() => void store.dispatch(updateTripUI({ activeMode }) as never));
  const isShown = () => screen.queryByText('Use The Map') !== null;
  const box = () => screen.queryByTestId('checkbox_shouldUpdateOrvoSettingsFlag');
  const close = () => fireEvent.click(screen.getByTestId('got_it'));
  act(() => void store.dispatch(updateUI({ displayedTripId: '1' })));
  expect(isShown()).toBe(false);

  setMode('customStop');
  expect(isShown()).toBe(true);
  if (isTicked) fireEvent.click(box() as HTMLElement);
  close();
  expect(selectShouldHideCustomStopInfo(store.getState() as never)).toBe(isTicked);
  // Host stays mounted through this change of mode, so in the unticked run it is the component's
  // own state that keeps the instructions closed.
  setMode('summary');
  setMode('customStop');
  expect(isShown()).toBe(false);

  act(() => ask());
  expect(isShown()).toBe(true);
  expect(box()).toBeNull();
  close();
  expect(isShown()).toBe(false);
});
