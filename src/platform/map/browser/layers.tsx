import type { CircleLayerStyle, FillLayerStyle, LineLayerStyle, SymbolLayerStyle } from '@rnmapbox/maps';
import { useEffect } from 'react';
import type { LayerProps } from '../types';
import { type LayerType, layerSpec } from './layerSpec';
import type { AppLayer } from './MapContents';
import { useMapEngine } from './MapEngineContext';
import { useSourceId } from './ShapeSource';

function useLayer(type: LayerType, props: LayerProps<object>) {
  const { id, belowLayerID } = props;
  const { contents } = useMapEngine();
  const source = useSourceId();
  useEffect(() => {
    const spec = layerSpec(type, source, props) as AppLayer['spec'];
    contents.setLayer({ spec, below: belowLayerID });
  });
  useEffect(() => () => contents.removeLayer(id), [contents, id]);
  return null;
}

export const SymbolLayer = (props: LayerProps<SymbolLayerStyle>) => useLayer('symbol', props);
export const CircleLayer = (props: LayerProps<CircleLayerStyle>) => useLayer('circle', props);
export const FillLayer = (props: LayerProps<FillLayerStyle>) => useLayer('fill', props);
export const LineLayer = (props: LayerProps<LineLayerStyle>) => useLayer('line', props);
