import { standardsParser } from '@/components';
import { FormRequestError } from '@/components/form';
import { BottomAction, type BottomActionProps } from '@/components/form/BottomAction';
import { useFormActions } from '@/components/form/useForm';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useNotSentText } from './useNotSentText';

export function ReportFooter({ onLayout }: Pick<BottomActionProps, 'onLayout'>) {
  const { onSubmit } = useFormActions();
  const navigation = useSafeNavigation();
  return (
    <BottomAction
      screenID="report"
      leftText="Cancel"
      leftAction={() => navigation.goBack()}
      rightText="Report"
      rightAction={() => onSubmit?.()}
      onLayout={onLayout}
    >
      <FormRequestError
        formSubmitUrl="POST-flags"
        errorFormatter={useNotSentText()}
        containerStyle={{ margin: standardsParser('medium'), marginBottom: 0 }}
      />
    </BottomAction>
  );
}
