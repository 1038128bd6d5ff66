import { useMemo } from 'react';
import { mapStyles } from '@/map/layers/mapStyles';
import type { SelectedResult } from '@/map/search/types';
import { ShapeSource, type ShapeSourceProps, SymbolLayer } from '@/platform/map';
import type { FuelStation } from '@/store/models/resources';
import { isAndroid } from '@/utils/platform';
import { getFuelFeatures } from './stopFeatures';

const hitboxSize = isAndroid ? 40 : 20;
const hitbox = { width: hitboxSize, height: hitboxSize };

interface Props {
  fuelStations: FuelStation[];
  selectedResult?: SelectedResult | null;
  onPress: ShapeSourceProps['onPress'];
}

export function FuelStationShapeSource({ fuelStations, selectedResult, onPress }: Props) {
  const selectedId = selectedResult?.id;
  const shape = useMemo(() => getFuelFeatures(fuelStations, selectedId), [fuelStations, selectedId]);
  return (
    <ShapeSource id="fuelStations" shape={shape} hitbox={hitbox} onPress={onPress}>
      <SymbolLayer id="fuelStationsInactive" style={mapStyles.pin} />
    </ShapeSource>
  );
}
