/** One thumbnail of the map-layers drawer. */
export interface MapLayerOption {
  /** The style, or the field of the map configuration that the option switches. */
  id: string;
  name: string;
  /** The key of its picture among the app's own images. */
  uri: string;
}

export const MAP_STYLES_CONFIG: MapLayerOption[] = [
  { id: 'search', name: 'Default', uri: 'map_default' },
  { id: 'satellite', name: 'Satellite', uri: 'map_satellite' },
];

export const MAP_LAND_CONFIG: MapLayerOption[] = [
  { id: 'BLM', name: 'BLM', uri: 'map_blm' },
  { id: 'USFS', name: 'USFS', uri: 'map_usfs' },
];

export const MAP_CELL_CONFIG: MapLayerOption[] = [
  { id: 'tmobile', name: 'T-Mobile', uri: 'map_t_mobile' },
  { id: 'verizon', name: 'Verizon', uri: 'map_verizon' },
  { id: 'att', name: 'AT&T', uri: 'map_att' },
];

export const ORVO_MAP_CONFIG: MapLayerOption[] = [
  { id: 'offline', name: 'Offline Maps', uri: 'map_satellite' },
];
