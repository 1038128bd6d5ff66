import { useState } from 'react';
import { getWriteResult, postFlag } from '@/actions/write';
import { isRequestError } from '@/api/errors';
import { ScrollView, useComponentDimensions, useGuardedCallback, View } from '@/components';
import { Form, FormRadioButtonGroup } from '@/components/form';
import { REPORT_CONTENT_VALIDATIONS } from '@/components/form/validation/ruleSets';
import { useModalHeader } from '@/navigation/headers';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useAppDispatch } from '@/store/react';
import { updateUI } from '@/store/ui/uiSlice';
import { generateClientId } from '@/utils/clientIds';
import { ReportFooter } from './ReportFooter';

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
  // The same for every try: only the answer to an earlier one may have been lost.
  const [clientId] = useState(generateClientId);
  const [footer, onFooterLayout] = useComponentDimensions();
  useModalHeader({ title: 'Report Content for Removal', rightClose: true });

  const send = useGuardedCallback(
    async ({ reason }: { reason: string }) => {
      const flag = { type: 'flags', reason, subjectId, subjectType, clientId } as const;
      const result = await dispatch(getWriteResult(postFlag(flag)));
      if (result.status === 'failed' && result.error && !isRequestError(result.error)) throw result.error;
      if (result.status !== 'stored') return;
      const key = subjectType === 'Review' ? 'displayedReportedReviewId' : 'displayedReportedMediaItemId';
      dispatch(updateUI({ [key]: subjectId }));
      if (navigation.isFocused()) navigation.goBack();
    },
    [dispatch, navigation, subjectId, subjectType, clientId],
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
