import type { Map as MaplibreMap } from 'maplibre-gl';
import { type CSSProperties, useEffect, useState } from 'react';
import type { MapViewProps, OrnamentPosition } from '../types';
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

const attributionStyle: CSSProperties = {
  position: 'absolute',
  display: 'flex',
  alignItems: 'center',
  minHeight: 24,
  maxWidth: 280,
  padding: 0,
  border: 0,
  borderRadius: 12,
  color: '#3d3b3b',
  background: 'rgba(255, 255, 255, 0.8)',
  font: '11px/16px Montserrat, sans-serif',
  textAlign: 'left',
  cursor: 'pointer',
};

function readAttribution(map: MaplibreMap) {
  const sources = Object.values(map.getStyle()?.sources ?? {});
  const texts = sources.map((source) => ('attribution' in source && source.attribution) || '');
  return [...new Set(texts.filter(Boolean))].join(' · ');
}

/** Who made the map: a small "i" that opens and closes. */
export function Attribution({ position = { bottom: 8, right: 8 } }: { position?: OrnamentPosition }) {
  const { map } = useMapEngine();
  const [text, setText] = useState<string>();
  const toggle = () => setText(text === undefined ? readAttribution(map) : undefined);
  return (
    <button
      type="button"
      aria-label="About this map"
      aria-expanded={text !== undefined}
      onClick={toggle}
      style={{ ...attributionStyle, ...position }}
    >
      <svg viewBox="0 0 24 24" width="24" height="24" aria-hidden style={{ flex: 'none' }}>
        <circle cx="12" cy="12" r="7.5" fill="none" stroke="#3d3b3b" strokeWidth="1.5" />
        <path d="M12 11v4.5M12 8.2v.6" stroke="#3d3b3b" strokeWidth="1.6" strokeLinecap="round" />
      </svg>
      {text && <span style={{ padding: '4px 10px 4px 0' }}>{text}</span>}
    </button>
  );
}
