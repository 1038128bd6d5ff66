import { useEffect, useState } from 'react';
import { createPortal } from 'react-dom';
import type { MarkerViewProps } from '../types';
import { useMapEngine } from './MapEngineContext';

const centre = { x: 0.5, y: 0.5 };

export function MarkerView({ coordinate, anchor = centre, children }: MarkerViewProps) {
  const { map, kit } = useMapEngine();
  const [element] = useState(() => document.createElement('div'));
  const [longitude, latitude] = coordinate;
  const { x, y } = anchor;
  useEffect(() => {
    const marker = new kit.Marker({ element, anchor: 'top-left' })
      .setLngLat([longitude, latitude])
      .addTo(map);
    return () => {
      marker.remove();
    };
  }, [map, kit, element, longitude, latitude]);
  const style = { transform: `translate(${-100 * x}%, ${-100 * y}%)` };
  return createPortal(<div style={style}>{children}</div>, element);
}
