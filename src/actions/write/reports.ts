import { createModel } from '@/actions/writeQueue/createModel';
import { type WriteCommand, writeCommand } from '@/actions/writeQueue/writeCommand';
import type { Draft } from '@/store/models/drafts';
import type { NpsSurvey } from '@/store/models/resources';
import { selectCurrentUserId } from '@/store/session/sessionSelectors';

/** The form draws the id, by which the server knows a report that it has already. */
export const postFlag = (flag: Draft<'flags'> & { clientId: string }) => createModel(flag);

export const postNetworkReport = (report: Draft<'networkReports'>) => createModel(report);

export const postNpsSurvey = (survey: Draft<'npsSurveys'>): WriteCommand<NpsSurvey> =>
  writeCommand((dispatch, getState) => {
    const userId = selectCurrentUserId(getState()) ?? undefined;
    return dispatch(createModel({ ...survey, userId }).run);
  });
