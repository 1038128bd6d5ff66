import type { SymbolLayerStyle } from '@rnmapbox/maps';
import { useMemo } from 'react';
import { images } from '@/components/image/images';
import { colorParser } from '@/components/theme';
import type { SelectedResult } from '@/map/search/types';
import { Images, type LayerFilter, ShapeSource, type ShapeSourceProps, SymbolLayer } from '@/platform/map';
import { useAppSelector } from '@/store/react';
import { isAndroid } from '@/utils/platform';
import { selectDisplayedTrip } from '../state/displayedTrip';
import type { TripStop } from '../types';
import { getStopFeatures } from './stopFeatures';

const {
  icon_pin_destination,
  icon_pin_destination_active,
  icon_pin_gas,
  icon_pin_gas_active,
  icon_pin_number,
  icon_pin_number_active,
} = images;
const pins = {
  icon_pin_destination,
  icon_pin_destination_active,
  icon_pin_gas,
  icon_pin_gas_active,
  icon_pin_number,
  icon_pin_number_active,
};

const iconStyle: SymbolLayerStyle = {
  iconImage: ['get', 'icon'],
  iconSize: ['get', 'iconSize'],
  iconAnchor: 'bottom',
  iconAllowOverlap: true,
  iconIgnorePlacement: true,
  symbolSortKey: ['get', 'sortKey'],
};

const ifSelected = (selected: unknown, other: unknown) =>
  ['case', ['get', 'isSelected'], ['literal', selected], ['literal', other]] as never;

const textStyle: SymbolLayerStyle = {
  textField: ['get', 'textField'],
  textFont: ifSelected(
    ['Montserrat Bold', 'Open Sans SemiBold'],
    ['Montserrat SemiBold', 'Open Sans SemiBold'],
  ),
  textOffset: ifSelected([0, isAndroid ? -1 : -0.8], [0, -0.6]),
  textSize: 14,
  textColor: colorParser('$colors-baseWhite'),
  textAnchor: 'bottom',
  textAllowOverlap: false,
  iconAllowOverlap: false,
  symbolSortKey: ['get', 'textSort'],
};

/** The last stop is told by its pin. */
const isNotLast: LayerFilter = ['!', ['get', 'isLast']];

interface Props {
  waypoints: TripStop[];
  selectedCarouselResult?: SelectedResult | null;
  onShapeSelected: ShapeSourceProps['onPress'];
}

/** The stops of the displayed trip as numbered pins. */
export function WaypointShapeSource({ waypoints, selectedCarouselResult, onShapeSelected }: Props) {
  const isRoundTrip = useAppSelector(selectDisplayedTrip)?.roundTrip;
  const shape = useMemo(
    () => getStopFeatures(waypoints, isRoundTrip, selectedCarouselResult),
    [waypoints, isRoundTrip, selectedCarouselResult],
  );
  return (
    <>
      <Images images={pins} />
      <ShapeSource id="waypointShapeSource" shape={shape} onPress={onShapeSelected}>
        <SymbolLayer id="waypointIcon" style={iconStyle} />
        <SymbolLayer id="waypointText" filter={isNotLast} style={textStyle} />
      </ShapeSource>
    </>
  );
}
