import { act, fireEvent, screen } from '@testing-library/react';
import { renderKit, setReachable } from '@/components/testing/renderKit';
import { selectPromptConfig } from '@/navigation/prompt/promptSlice';
import * as returning from '@/navigation/returnToOpenRoute';
import type { PlaceDetails } from '../details/useCampground';
import { isUnwatchedStatePark } from './StateParkQuarvelAlertsCallout';
import { TripActions } from './TripActions';

test.each<[PlaceDetails, string | undefined, boolean]>([
  [{ name: 'Three Pines' }, 'state_park', true],
  [{ name: 'Three Pines State Park' }, 'county_park', true],
  [{ name: 'three pines state park' }, undefined, false],
  [{ name: 'Three Pines State Park', eligibleForScanning: true }, 'state_park', false],
  [{}, undefined, false],
])('%j in an area of category %s is a state park without alerts: %s', (place, category, expected) => {
  expect(isUnwatchedStatePark(place, category ? { category } : undefined)).toBe(expected);
});

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const campground: PlaceDetails = { id: '7', type: 'campgrounds' };

test('a stop is replaced after a question, and not at all without a connection', () => {
  const goBack = jest.spyOn(returning, 'returnToOpenRoute').mockReturnValue(true);
  const { store } = renderKit(<TripActions tripAction="replace" campground={campground} />);
  const press = () => {
    fireEvent.click(screen.getByText('Replace Stop'));
    act(() => void jest.advanceTimersByTime(300));
    return selectPromptConfig(store.getState());
  };
  act(() => setReachable(store, false));
  expect(press()).toBeNull();
  act(() => setReachable(store, true));
  const prompt = press();
  expect(prompt?.title).toBe('Are you sure you want to replace this stop?');
  expect(goBack).not.toHaveBeenCalled();
  prompt?.rightButtonConfig.action?.();
  expect(goBack).toHaveBeenCalledWith('TripSummaryScreen', {
    tripAction: 'replace',
    tripActionTarget: campground,
  });
});
