import { inMe } from '@/navigation/mePages';
import { NavigationService } from '@/navigation/NavigationService';
import { showPrompt } from '@/navigation/prompt/promptSlice';
import { offlineMaps, type PackDescription, type PackError, type PackListener } from '@/platform/offlineMaps';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { downloadOfflineMapCompleteEvent } from '@/services/analytics/eventNames';
import { selectIsOffline } from '@/store/network/networkSelectors';
import type { AppThunk } from '@/store/types';
import { type MapPack, selectMapPack, updateMapPack } from '../mapPacksSlice';

const TOO_LARGE = 'Mapbox tile limit exceeded';

function isSearchTabInFront() {
  const root = NavigationService.getState();
  const front = root?.routes[root.index];
  const tabs = front?.state;
  return front?.name === 'Root' && tabs?.routes[tabs.index ?? 0]?.name === 'Search';
}

function openDetails(mapPackId: string) {
  const params = { mapPackId };
  if (NavigationService.getCurrentRoute()?.name === 'OfflineAreaDetails') NavigationService.setParams(params);
  else if (isSearchTabInFront()) NavigationService.navigate('OfflineAreaDetails', params);
  else {
    NavigationService.navigate('Root', inMe({ screen: 'OfflineAreaDetails', params, initial: false }));
  }
}

const promptAboutFailure = ({ id, name }: MapPack, tooLarge: boolean) =>
  showPrompt({
    title: 'Download Failed',
    description: tooLarge
      ? "You have reached The Quarvel's offline map capacity. Delete another map or try downloading a smaller area."
      : `We were unable to download ${name}`,
    leftButtonConfig: { label: 'Manage', action: () => openDetails(id) },
    rightButtonConfig: { label: 'Dismiss' },
  });

export const handlePackError =
  (pack: PackDescription, error: PackError): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    try {
      const id = pack.name;
      const tooLarge = error.message.includes(TOO_LARGE);
      const record = selectMapPack(getState(), id);
      offlineMaps.unsubscribe(id);
      // It goes on when the user or the connection does.
      if (record?.status === 'paused') return;
      if (selectIsOffline(getState()))
        return void dispatch(updateMapPack({ id, status: 'pausedDueToConnectivity' }));
      AnalyticsService.event('download_map_failed', {
        error: error.message,
        percentage: record?.offlineProgressStatus?.percentage,
        totalSize: record?.totalSize,
        bounds: JSON.stringify(record?.bounds ?? ''),
        packId: id,
      });
      dispatch(updateMapPack({ id, status: 'error', error, tooLarge }));
      // A retry loads the area anew.
      await offlineMaps.deletePack(id);
      if (record) dispatch(promptAboutFailure(record, tooLarge));
    } catch (failure) {
      AnalyticsService.exception('map_pack_parse_failed', error, {
        packName: pack?.name,
        packBounds: pack?.bounds,
        failure: String(failure),
      });
    }
  };

/** Writes what a download reports into its record. */
export const createPackListener = (): AppThunk<PackListener> => (dispatch, getState) => ({
  onProgress(offlinePack, offlineProgressStatus) {
    const { name: id, percentage } = offlineProgressStatus;
    const isComplete = percentage >= 100;
    // The record hears of a pause before the download does, above all of one in another tab.
    if (!isComplete && selectMapPack(getState(), id)?.status === 'paused') return offlineMaps.unsubscribe(id);
    const status = isComplete ? 'complete' : 'inProgress';
    dispatch(updateMapPack({ id, offlineProgressStatus, offlinePack, status }));
    if (!isComplete) return;
    offlineMaps.unsubscribe(id);
    AnalyticsService.event(downloadOfflineMapCompleteEvent, { packId: id, bounds: offlinePack.bounds });
  },
  onError: (pack, error) => void dispatch(handlePackError(pack, error)),
});
