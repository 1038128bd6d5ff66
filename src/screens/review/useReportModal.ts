import { useSafeNavigation } from '@/navigation/useSafeNavigation';

export interface ReportSubject {
  subjectType: 'Review' | 'Photo' | 'Video';
  subjectId: string;
}

/** The way to the form that reports a review, photo or video. */
export function useReportModal(resource: ReportSubject) {
  const navigation = useSafeNavigation();
  const { subjectId, subjectType } = resource;
  const showReportModal = () =>
    navigation.navigate('NativeStack', { screen: 'Report', params: { subjectId, subjectType } });
  return { resource, showReportModal };
}
