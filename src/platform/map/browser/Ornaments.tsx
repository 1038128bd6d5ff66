import { type CSSProperties, useEffect, useRef, useState } from 'react';
import type { MapViewProps } from '../types';
import { useMapEngine } from './MapEngineContext';

const corners = [
  ['top', 'left'],
  ['top', 'right'],
  ['bottom', 'left'],
  ['bottom', 'right'],
] as const;

const compassStyle: CSSProperties = {
  position: 'absolute',
  width: 40,
  height: 40,
  padding: 0,
  border: 0,
  borderRadius: 20,
  background: '#fff',
  boxShadow: '0 2px 6px rgba(61, 59, 59, 0.28)',
  cursor: 'pointer',
  transition: 'opacity 250ms, visibility 250ms',
};

type CompassProps = Pick<MapViewProps, 'compassFadeWhenNorth' | 'compassViewPosition' | 'compassViewMargins'>;

/** Shows where north is; a press turns the map back to it. */
export function Compass({
  compassFadeWhenNorth,
  compassViewPosition = 1,
  compassViewMargins = { x: 8, y: 8 },
}: CompassProps) {
  const { map } = useMapEngine();
  const [heading, setHeading] = useState(() => map.getBearing());
  useEffect(() => {
    const update = () => setHeading(map.getBearing());
    map.on('rotate', update);
    return () => {
      map.off('rotate', update);
    };
  }, [map]);
  const [vertical, horizontal] = corners[compassViewPosition] ?? corners[1];
  const isHidden = compassFadeWhenNorth && Math.abs(heading) < 0.5;
  const style: CSSProperties = {
    ...compassStyle,
    [vertical]: compassViewMargins.y,
    [horizontal]: compassViewMargins.x,
    ...(isHidden && { opacity: 0, visibility: 'hidden' }),
  };
  return (
    <button type="button" aria-label="Turn the map north" style={style} onClick={() => map.resetNorth()}>
      <svg viewBox="0 0 40 40" aria-hidden style={{ transform: `rotate(${-heading}deg)` }}>
        <path d="M20 8l5 12H15z" fill="#e57150" />
        <path d="M20 32l5-12H15z" fill="#bfc5cd" />
      </svg>
    </button>
  );
}

/** The sources' names behind a small "i". */
export function Attribution({
  position = { bottom: 0, right: 0 },
}: {
  position?: MapViewProps['attributionPosition'];
}) {
  const { map, kit } = useMapEngine();
  const box = useRef<HTMLDivElement>(null);
  useEffect(() => {
    const control = new kit.AttributionControl({ compact: true });
    const element = control.onAdd(map);
    // It opens by itself at first, over what the app places along the edges.
    element.classList.remove('maplibregl-compact-show');
    element.removeAttribute('open');
    box.current?.append(element);
    return () => control.onRemove();
  }, [map, kit]);
  const side = position.left === undefined ? 'right' : 'left';
  const edge = position.top === undefined ? 'bottom' : 'top';
  const corner = { top: 'auto', right: 'auto', bottom: 'auto', left: 'auto', ...position };
  return <div ref={box} className={`maplibregl-ctrl-${edge}-${side}`} style={corner} />;
}
