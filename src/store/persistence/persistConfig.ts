import type { RootState } from '../types';
import {
  DatabaseDownloadTransform,
  MapTransform,
  OrvoSettingsTransform,
  QuarvelMagazineTransform,
  QuarvelModelsTransform,
  RequestsTransform,
  SearchConfigTransform,
  SessionTransform,
} from './transforms';

export type SliceName = keyof RootState;

const slices: SliceName[] = [
  'appReview',
  'database',
  'devOverrides',
  'quarvelAlerts',
  'history',
  'map',
  'magazine',
  'mapConfig',
  'mapPacks',
  'models',
  'network',
  'orvo',
  'searchConfig',
  'session',
  // After the models: the ETags of answers are worth nothing without what the answers brought.
  'requests',
  'tripUndo',
  'uiPersisted',
];

/** What of the store outlives a run, and how. */
export const persistConfig = {
  key: 'root',
  slices,
  transforms: [
    DatabaseDownloadTransform,
    QuarvelMagazineTransform,
    QuarvelModelsTransform,
    OrvoSettingsTransform,
    MapTransform,
    RequestsTransform,
    SearchConfigTransform,
    SessionTransform,
  ],
};
