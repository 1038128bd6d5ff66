import type { Map as MaplibreMap, MapMouseEvent } from 'maplibre-gl';

const DOUBLE_TAP_MS = 300;

/** Reports taps and clicks. Where a second one would zoom, the first waits until it can no longer come. */
export function onSingleTap(map: MaplibreMap, handle: (event: MapMouseEvent) => void) {
  let waiting: ReturnType<typeof setTimeout> | undefined;
  let touchedAt = 0;
  const cancel = () => clearTimeout(waiting);
  // Of a double tap the engine reports the zoom, but not always a second click.
  map.on('zoomstart', cancel);
  map.on('remove', cancel);
  // A second press zooms only when it ends.
  map.on('mousedown', cancel);
  map.on('touchstart', ({ originalEvent }) => {
    cancel();
    touchedAt = originalEvent.timeStamp;
  });
  map.on('click', (event) => {
    if (map.doubleClickZoom.isEnabled()) waiting = setTimeout(handle, DOUBLE_TAP_MS, event);
    else handle(event);
  });

  // On a busy page a tap's mouse events come after the next touch, and would stop the zoom that it began.
  const dropLate = (event: Event) => {
    if (event.timeStamp < touchedAt) event.stopPropagation();
  };
  for (const type of ['mousedown', 'click']) map.getCanvasContainer().addEventListener(type, dropLate, true);
}
