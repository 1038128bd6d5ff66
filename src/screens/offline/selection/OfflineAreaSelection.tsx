import { useContext, useMemo, useState } from 'react';
import { useComponentDimensions, useInsets, useMountEffect } from '@/components';
import { MapContext, MapContextProvider } from '@/map/contexts/MapContext';
import { useMapState } from '@/map/contexts/SearchMapContext';
import { useAnimatedHeader } from '@/navigation/headers';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { selectMapPacks } from '@/offline/mapPacksSlice';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { newOfflineMapStartEvent } from '@/services/analytics/eventNames';
import { useAppSelector } from '@/store/react';
import { OfflineAreaSelectionView } from './OfflineAreaSelectionView';
import { useAreaInView } from './useAreaInView';
import { useAreaPins } from './useAreaPins';
import { useDownloadArea } from './useDownloadArea';
import { useFrame } from './useFrame';

/** The user moves the map until the frame holds the area to download. */
function OfflineAreaSelection() {
  const { initialBounds, route } = useRouteParams<'OfflineAreaSelection'>();
  const mapState = useMapState();
  const [visibleBounds] = useState(initialBounds ?? mapState.visibleBounds);
  const { map } = useContext(MapContext);
  const { goBack } = useSafeNavigation();
  const { header } = useInsets();
  const offsets = useFrame();
  const [{ width, height }, onLayout] = useComponentDimensions();
  const { geoJson, load, loadAround } = useAreaPins();
  const { withinBounds, checkArea, onRegionIsChanging } = useAreaInView({
    map,
    size: { width, height: height - header },
    initialBounds: visibleBounds,
    onMoved: loadAround,
  });
  const downloadArea = useDownloadArea();
  const mapPacks = useAppSelector(selectMapPacks);
  const finished = useMemo(() => mapPacks.filter(({ status }) => status === 'complete'), [mapPacks]);

  useAnimatedHeader({ title: 'Download Map Details', leftBack: true });
  useMountEffect(() => {
    AnalyticsService.event(newOfflineMapStartEvent);
    if (visibleBounds) load(visibleBounds);
  });

  const download = async () => {
    if (!map?.current) return;
    const { horizontalOffset, topOffset, bottomOffset } = offsets;
    const [northEast, southWest] = await Promise.all([
      map.current.getCoordinateFromView([width - horizontalOffset, topOffset]),
      map.current.getCoordinateFromView([horizontalOffset, height - bottomOffset]),
    ]);
    if (checkArea([northEast, southWest])) await downloadArea([northEast, southWest]);
  };

  return (
    <OfflineAreaSelectionView
      download={download}
      cancel={goBack}
      geoJson={geoJson}
      mapPacks={finished}
      offsets={offsets}
      onLayout={onLayout}
      onRegionIsChanging={onRegionIsChanging}
      route={route}
      visibleBounds={visibleBounds}
      withinBounds={withinBounds}
    />
  );
}

export const WrappedSelectionScreen = () => (
  <MapContextProvider>
    <OfflineAreaSelection />
  </MapContextProvider>
);
