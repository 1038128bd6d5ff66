import { createContext, useContext, useEffect } from 'react';
import type { ShapeSourceProps } from '../types';
import { useMapEngine } from './MapEngineContext';

const SourceIdContext = createContext('');
export const useSourceId = () => useContext(SourceIdContext);

const defaultHitbox = { width: 44, height: 44 };

export function ShapeSource({
  id,
  shape,
  cluster,
  clusterRadius,
  clusterMaxZoomLevel,
  hitbox = defaultHitbox,
  onPress,
  children,
}: ShapeSourceProps) {
  const { contents } = useMapEngine();
  useEffect(() => {
    const options = cluster ? { cluster, clusterRadius, clusterMaxZoom: clusterMaxZoomLevel } : {};
    contents.setSource(id, { shape, options, hitbox, onPress });
  });
  useEffect(() => () => contents.removeSource(id), [contents, id]);
  return <SourceIdContext value={id}>{children}</SourceIdContext>;
}
