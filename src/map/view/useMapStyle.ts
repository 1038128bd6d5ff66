import { type RefObject, useCallback, useEffect, useState } from 'react';
import type { MapViewHandle } from '@/platform/map';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { selectIsOfflineMode } from '@/store/network/networkSelectors';
import { useAppSelector } from '@/store/react';
import { buildSettings } from '@/utils/buildSettings';
import { selectMapConfig } from '../controls/mapConfigSelectors';

const LAYERS = ['BLM', 'USFS', 'NPS', 'tmobile', 'verizon', 'att'] as const;

const styleUrls = {
  search: buildSettings.MAPBOX_STYLE_URL_SEARCH,
  satellite: buildSettings.MAPBOX_STYLE_URL_SATELLITE,
};

/** The style that the settings ask for, with its public-land and coverage layers switched as they say. */
export function useMapStyle(map: RefObject<MapViewHandle | null>, id?: string) {
  const config = useAppSelector(selectMapConfig);
  const isOfflineMode = useAppSelector(selectIsOfflineMode);
  // Each style arrives with its layers hidden, so each load counts.
  const [styleLoads, setStyleLoads] = useState(0);

  useEffect(() => {
    if (!styleLoads) return;
    for (const layer of LAYERS) map.current?.setSourceVisibility(Boolean(config[layer]), 'composite', layer);
  }, [map, config, styleLoads]);

  const onDidFinishLoadingStyle = useCallback(() => {
    AnalyticsService.event('mapbox_style_loaded', { id });
    setStyleLoads((count) => count + 1);
  }, [id]);

  const onMapLoadingError = useCallback(() => {
    AnalyticsService.event('mapbox_map_failed_to_load', { id });
    AnalyticsService.exception('mapbox_map_failed_to_load', new Error('Map failed to load'), { id });
  }, [id]);

  return {
    styleURL: styleUrls[isOfflineMode ? 'search' : config.style] ?? styleUrls.search,
    hasLoadedStyle: styleLoads > 0,
    onDidFinishLoadingStyle,
    onMapLoadingError,
  };
}
