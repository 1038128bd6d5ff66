import type { Draft } from '@/actions/writeQueue/clientResource';
import { createModel } from '@/actions/writeQueue/createModel';
import { type WriteCommand, writeCommand } from '@/actions/writeQueue/writeCommand';
import { selectCurrentUserId } from '@/store/session/sessionSelectors';

export const postFlag = (flag: Draft) => createModel('flags', 'flags', flag);

export const postNetworkReport = (report: Draft) => createModel('network-reports', 'networkReports', report);

export const postNpsSurvey = (survey: Draft): WriteCommand =>
  writeCommand((dispatch, getState) => {
    const userId = selectCurrentUserId(getState()) ?? undefined;
    return dispatch(createModel('nps-surveys', 'npsSurveys', { ...survey, userId }).run);
  });
