import { EventEmitter } from 'node:events';
import type { Map as MaplibreMap } from 'maplibre-gl';
import { onSingleTap } from './onSingleTap';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each(['touchstart', 'mousedown'])('a tap no longer counts once a %s follows it in time', (press) => {
  const map = Object.assign(new EventEmitter(), {
    getCanvasContainer: () => document.createElement('div'),
    doubleClickZoom: { isEnabled: () => true },
  });
  const handle = jest.fn();
  onSingleTap(map as unknown as MaplibreMap, handle);
  map.emit('click', {});
  jest.runAllTimers();
  expect(handle).toHaveBeenCalledTimes(1);

  map.emit('click', {});
  jest.advanceTimersByTime(250);
  map.emit(press, { originalEvent: new Event(press) });
  jest.runAllTimers();
  expect(handle).toHaveBeenCalledTimes(1);
});
