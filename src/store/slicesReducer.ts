import { combineReducers } from '@reduxjs/toolkit';
import { mapConfigReducer } from '@/map/controls/mapConfigSlice';
import { geolocationReducer } from '@/map/geolocation/geolocationSlice';
import { searchConfigReducer } from '@/map/search/searchConfigSlice';
import { mapReducer } from '@/map/view/mapSlice';
import { appReviewReducer } from '@/navigation/appReview/appReviewSlice';
import { promptReducer } from '@/navigation/prompt/promptSlice';
import { databaseReducer } from '@/offline/databaseSlice';
import { mapPacksReducer } from '@/offline/mapPacksSlice';
import { quarvelAlertsReducer } from '@/screens/alerts/quarvelAlertsSlice';
import { reviewUIReducer } from '@/screens/review/reviewUISlice';
import { tripUIReducer } from '@/screens/trips/state/tripUISlice';
import { tripUndoReducer } from '@/screens/trips/state/tripUndoSlice';
import { createSliceReducer } from './createSliceReducer';
import { devOverridesReducer } from './devOverrides/devOverridesSlice';
import { historyReducer } from './history/historySlice';
import { magazineReducer } from './magazine/magazineSlice';
import { modelsReducer } from './models/modelsSlice';
import { networkReducer } from './network/networkSlice';
import { orvoReducer } from './orvo/orvoSlice';
import { requestsReducer } from './requests/requestsSlice';
import { sessionReducer } from './session/sessionSlice';
import { uiReducer } from './ui/uiSlice';
import { uiPersistedReducer } from './uiPersisted/uiPersistedSlice';
import { uploadQueueReducer } from './uploadQueue/uploadQueueSlice';

export const slicesReducer = combineReducers({
  /** Whether the saved slices are in place. */
  _persist: createSliceReducer({ rehydrated: false }, { RESTORE_SLICES: () => ({ rehydrated: true }) }),
  appReview: appReviewReducer,
  database: databaseReducer,
  devOverrides: devOverridesReducer,
  quarvelAlerts: quarvelAlertsReducer,
  geolocation: geolocationReducer,
  history: historyReducer,
  magazine: magazineReducer,
  map: mapReducer,
  mapConfig: mapConfigReducer,
  mapPacks: mapPacksReducer,
  models: modelsReducer,
  network: networkReducer,
  orvo: orvoReducer,
  prompt: promptReducer,
  requests: requestsReducer,
  reviewUI: reviewUIReducer,
  searchConfig: searchConfigReducer,
  session: sessionReducer,
  ui: uiReducer,
  uiPersisted: uiPersistedReducer,
  uploadQueue: uploadQueueReducer,
  tripUI: tripUIReducer,
  tripUndo: tripUndoReducer,
});
