import type { Draft } from '@/actions/writeQueue/clientResource';
import { selectCurrentUserId } from '@/store/session/sessionSelectors';
import { createModel } from './createModel';
import { type WriteCommand, writeCommand } from './writeCommand';

export const postFlag = (flag: Draft) => createModel('flags', 'flags', flag);

export const postNetworkReport = (report: Draft) => createModel('network-reports', 'networkReports', report);

export const postNpsSurvey = (survey: Draft): WriteCommand =>
  writeCommand((dispatch, getState) => {
    const userId = selectCurrentUserId(getState()) ?? undefined;
    return dispatch(createModel('nps-surveys', 'npsSurveys', { ...survey, userId }).run);
  });
