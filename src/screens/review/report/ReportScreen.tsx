import { ScrollView, useComponentDimensions, useGuardedCallback, View } from '@/components';
import { Form, FormRadioButtonGroup } from '@/components/form';
import { REPORT_CONTENT_VALIDATIONS } from '@/components/form/validation/ruleSets';
import { useModalHeader } from '@/navigation/headers';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useAppDispatch } from '@/store/react';
import { updateUI } from '@/store/ui/uiSlice';
import { ReportFooter } from './ReportFooter';
import { useSendFlag } from './useSendFlag';

const reasons = [
  { label: 'Spam / Scam', value: 'spam' },
  { label: 'Nudity', value: 'nudity' },
  { label: 'Hate / Violence', value: 'hate' },
  { label: 'Illegal', value: 'illegal' },
  { label: 'Unrelated', value: 'unrelated' },
  { label: 'Blurry / Low Quality', value: 'blurry' },
];

/** Reports a review, photo or video. The form stays until the report has arrived. */
export function ReportScreen() {
  const { subjectId = '', subjectType = '' } = useRouteParams<'Report'>();
  const dispatch = useAppDispatch();
  const navigation = useSafeNavigation();
  const sendFlag = useSendFlag();
  const [footer, onFooterLayout] = useComponentDimensions();
  useModalHeader({ title: 'Report Content for Removal', rightClose: true });

  const send = useGuardedCallback(
    async ({ reason }: { reason: string }) => {
      const { status } = await sendFlag({ reason, subjectId, subjectType });
      if (status !== 'stored') return;
      const key = subjectType === 'Review' ? 'displayedReportedReviewId' : 'displayedReportedMediaItemId';
      dispatch(updateUI({ [key]: subjectId }));
      if (navigation.isFocused()) navigation.goBack();
    },
    [dispatch, navigation, subjectId, subjectType, sendFlag],
  );

  return (
    <Form validations={REPORT_CONTENT_VALIDATIONS} disableHeader onSubmit={send}>
      <ScrollView contentContainerStyle={{ paddingBottom: footer.height }}>
        <View.Column paddingHorizontal="mediumLarge" paddingTop="base">
          <FormRadioButtonGroup.FlexStart id="reason" options={reasons} />
        </View.Column>
      </ScrollView>
      <ReportFooter onLayout={onFooterLayout} />
    </Form>
  );
}
