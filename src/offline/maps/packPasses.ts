import { tabs } from '@/platform/tabs';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import type { AppThunk } from '@/store/types';
import { type MapPack, selectMapPack, selectMapPacks, updateMapPack } from '../mapPacksSlice';
import { isForcedStart, pausePack, resumePack } from './packDownloads';

type Work = (mapPack: MapPack) => AppThunk<Promise<void>>;

/** Does the work for one record, if it has the status. An area that another tab downloads is left to it. */
const workOn =
  (id: string, status: MapPack['status'], work: Work): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const run = async () => {
      const mapPack = selectMapPack(getState(), id);
      if (mapPack?.status === status) await dispatch(work(mapPack));
    };
    try {
      await tabs.unlessElsewhere(`mapPack/${id}`, run);
    } catch (error) {
      AnalyticsService.exception('map_pack_pass_failed', error, { packId: id, status });
      // What could not go on is tried again with the next connection.
      if (status !== 'inProgress') dispatch(updateMapPack({ id, status }));
    }
  };

let lastPass: Promise<unknown> = Promise.resolve();

/**
 * Does the work for each record of the status, after the passes before it: a pass that began at once would not see
 * what they are about to write. One pack that fails holds up no other.
 */
const runPass =
  (status: MapPack['status'], work: Work): AppThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const pass = () =>
      Promise.all(selectMapPacks(getState()).map(({ id }) => dispatch(workOn(id, status, work))));
    lastPass = lastPass.then(pass);
    return lastPass;
  };

export const pauseDueToConnectivity = () =>
  runPass('inProgress', (mapPack) => pausePack(mapPack, 'pausedDueToConnectivity'));

export const resumePausedDueToConnectivity = () => runPass('pausedDueToConnectivity', resumePack);

/** After a restart the SDK may still be downloading, without anybody who listens. */
export const syncMapPacks = () => runPass('inProgress', (mapPack) => pausePack(mapPack, 'inProgress'));

/** So that they go on with those in progress. */
export const pauseForcedStarts = () =>
  runPass('pausedDueToConnectivity', (mapPack) => async (dispatch) => {
    if (isForcedStart(mapPack)) await dispatch(pausePack(mapPack, 'inProgress'));
  });

/** After an iPhone had stopped the app, or a browser's tab was closed that downloaded an area. */
export const continueMapPacks = () => runPass('inProgress', resumePack);
