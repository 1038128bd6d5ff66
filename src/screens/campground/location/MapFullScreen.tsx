import { standardsParser, useInsets } from '@/components';
import { MapContextProvider } from '@/map/contexts/MapContext';
import { useCampgroundMap } from '@/map/search/useCampgroundMap';
import { CampgroundShapeSource, Map } from '@/map/view';
import { useAnimatedHeader } from '@/navigation/headers';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useDefaultSettings } from './useDefaultSettings';

const TOP_RIGHT = 1;

function PlaceMap() {
  const { coordinates } = useRouteParams<'MapFullScreen'>();
  const { defaultSettings, geoJson } = useCampgroundMap(coordinates);
  const { onMapLoaded } = useDefaultSettings(() => defaultSettings);
  const { header } = useInsets();
  return (
    <Map
      id="map-full-screen"
      compassViewPosition={TOP_RIGHT}
      compassViewMargins={{ x: standardsParser('base'), y: header + standardsParser('mediumLarge', true) }}
      onDidFinishLoadingMap={onMapLoaded}
    >
      <CampgroundShapeSource geoJson={geoJson} />
    </Map>
  );
}

/** The map around one place, to move about in. */
export function MapFullScreen() {
  const { coordinates, headerTitle } = useRouteParams<'MapFullScreen'>();
  useAnimatedHeader({ title: headerTitle || 'Campground Location', rightClose: true });
  if (!coordinates) return null;
  return (
    <MapContextProvider>
      <PlaceMap />
    </MapContextProvider>
  );
}
