import type { LngLat } from '../geo/types';

/** A row of the autocomplete answers, and of the lists of recent and recommended places. */
export interface AutocompleteResult {
  id: string | number;
  /** "campground" or "place". */
  type: string;
  /** Places only: "state", "admin_area", "city" or "address". */
  placeType?: string;
  name: string;
  /** The postal code of its state. */
  region?: string;
  regionName?: string;
  coordinates?: { lat: number | string; lon: number | string };
  photoUrl?: string;
  address?: string;
  [field: string]: unknown;
}

/** The one selection of a map, shared by its pins, its list and its carousel. */
export interface SelectedResult {
  id: string;
  coordinates?: LngLat;
  /** Who selected it. */
  origin: 'map' | 'autocomplete' | 'carousel';
  /** The kind of record. */
  type: string;
  /** The kind of place: "campground" when absent. */
  locationType?: string;
}

export interface IsochroneShape {
  type: 'LineString';
  coordinates: LngLat[];
}

/** Where a drive-time search starts, and how far it reaches. */
export interface DriveTime {
  origin?: { longitude: number; latitude: number };
  originName?: string;
  originID?: string | number;
  originType?: string;
  shapes?: IsochroneShape[] | null;
  /** The `drive_time` filter value that the shapes were loaded for. */
  shapesFor?: string | null;
}

export interface FilterOption {
  value: string;
  displayName?: string;
  description?: string | null;
  icon?: string | null;
}

/** One filter as the server describes it. */
export interface SearchFilterDefinition {
  id: string;
  controlType: string;
  description?: string;
  options?: FilterOption[] | null;
  filterMeta?: {
    defaultValue?: unknown;
    collapseAfter?: { mobile?: number } | null;
    minAvailableOfflineVersion?: string;
  } | null;
}

/** A node of a filter panel's layout. */
export interface PanelNode {
  type: string;
  id?: string;
  groupId?: string;
  name?: string;
  description?: string;
  copy?: string;
  content?: PanelNode[];
  hidden?: boolean;
  highlighted?: boolean;
  formattedSubGroupName?: boolean;
  audienceFiltering?: unknown;
}

export interface SearchFilterConfig {
  filtersPanel?: PanelNode[];
  freeCampingDrawerFiltersPanel?: PanelNode[];
  driveTimeDrawerFiltersPanel?: PanelNode[];
}

export interface SortMeta {
  /** Labels by sort key. */
  availableSortOptions?: Record<string, string>;
  [field: string]: unknown;
}
