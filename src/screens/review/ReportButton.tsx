import { useEffect } from 'react';
import { ActionButton, useOfflineGuardedCallback } from '@/components';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useAppSelector, useAppStore } from '@/store/react';
import type { RootState } from '@/store/types';
import { selectDisplayedReportedMediaItemId, selectDisplayedReportedReviewId } from '@/store/ui/uiSelectors';
import { updateUI } from '@/store/ui/uiSlice';

interface ReportSubject {
  subjectType: 'Review' | 'Photo' | 'Video';
  subjectId: string;
}

/** The way to the form that reports a review, photo or video. */
function useReportModal(resource: ReportSubject) {
  const navigation = useSafeNavigation();
  const { subjectId, subjectType } = resource;
  const showReportModal = () =>
    navigation.navigate('NativeStack', { screen: 'Report', params: { subjectId, subjectType } });
  return { resource, showReportModal };
}

const REPORT_UI_STATE_DEFAULT = { reportText: 'Report', icon: 'flag' } as const;
const REPORT_UI_STATE_SUCCESS = { reportText: 'Report Submitted!', icon: 'check' } as const;

const selectReportedId = (state: RootState, { subjectType }: ReportSubject) =>
  (subjectType === 'Review' ? selectDisplayedReportedReviewId : selectDisplayedReportedMediaItemId)(state);

/** Until the user goes elsewhere, the button says that the report has arrived. */
function useForgetReports() {
  const navigation = useSafeNavigation();
  const { dispatch, getState } = useAppStore();
  useEffect(
    () =>
      navigation.addListener('state', () => {
        const state = getState();
        // Each review of a list has such a button.
        if (selectDisplayedReportedReviewId(state) || selectDisplayedReportedMediaItemId(state))
          dispatch(updateUI({ displayedReportedReviewId: null, displayedReportedMediaItemId: null }));
      }),
    [navigation, dispatch, getState],
  );
}

export function ReportButton({ resource }: { resource: ReportSubject }) {
  const { showReportModal } = useReportModal(resource);
  const report = useOfflineGuardedCallback(showReportModal, {
    audience: { offlineUser: true },
    showGenericOfflineNotice: true,
  });
  const isReported = useAppSelector((state) => selectReportedId(state, resource) === resource.subjectId);
  const { reportText, icon } = isReported ? REPORT_UI_STATE_SUCCESS : REPORT_UI_STATE_DEFAULT;
  useForgetReports();
  return (
    <ActionButton
      id="report"
      eventID="report_button"
      size="largeSmall"
      label={reportText}
      icon={icon}
      onPress={() => report()}
    />
  );
}
