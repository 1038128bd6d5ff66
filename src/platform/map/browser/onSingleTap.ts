import type { Map as MaplibreMap, MapMouseEvent } from 'maplibre-gl';

const DOUBLE_TAP_MS = 300;

/** Reports taps and clicks. Where a second one would zoom, the first waits until it can no longer come. */
export function onSingleTap(map: MaplibreMap, handle: (event: MapMouseEvent) => void) {
  let waiting: ReturnType<typeof setTimeout> | undefined;
  const cancel = () => clearTimeout(waiting);
  // Of a double tap the engine reports the zoom, but not always a second click.
  map.on('zoomstart', cancel);
  map.on('remove', cancel);
  map.on('click', (event) => {
    cancel();
    if (map.doubleClickZoom.isEnabled()) waiting = setTimeout(handle, DOUBLE_TAP_MS, event);
    else handle(event);
  });
}
