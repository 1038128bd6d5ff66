import { useCallback } from 'react';
import { ScaledStyleSheet } from '@/components/theme';
import { View, type ViewRef } from '@/components/view';
import { isWeb } from '@/utils/platform';
import { DimmedContext } from './DimmedContext';
import { FormField } from './FormField';
import type { FormFieldConfig } from './FormFieldConfig';
import { isSearchFilters, leafSpacing } from './formGroupStyles';
import { useFormState } from './useForm';
import { useShowContentToAudience } from './useShowContentToAudience';
import { validate } from './validation/validate';

interface FormGroupLeafProps {
  field: FormFieldConfig;
  addGutters?: boolean;
  lowOpacityDependsOn?: boolean;
  formId?: string;
}

export function FormGroupLeaf({ field, addGutters, lowOpacityDependsOn, formId }: FormGroupLeafProps) {
  const { dependsOn } = field;
  const isRuledOut = useFormState(({ values }) => Boolean(dependsOn && validate(values, dependsOn)));
  const pullsUpNext = useShowContentToAudience(field.audienceFiltering) && field.formattedSubGroupname;
  // A browser's keyboard would still reach what no touch can.
  const setRef = useCallback(
    (element: ViewRef | null) => {
      if (isWeb && element) (element as unknown as HTMLElement).inert = Boolean(isRuledOut);
    },
    [isRuledOut],
  );
  if (isRuledOut && !lowOpacityDependsOn) return null;
  return (
    <View.Column
      setRef={setRef}
      {...leafSpacing[field.type]}
      pointerEvents={isRuledOut ? 'none' : 'auto'}
      aria-disabled={isRuledOut || undefined}
      style={[isRuledOut && styles.dimmed, pullsUpNext && styles.pullUp]}
    >
      <DimmedContext value={Boolean(isRuledOut)}>
        <FormField field={field} addGutters={addGutters} removeBottomMargin={isSearchFilters(formId)} />
      </DimmedContext>
    </View.Column>
  );
}

const styles = ScaledStyleSheet.create({
  dimmed: { opacity: 0.25 },
  pullUp: { marginBottom: '-24@vs' },
});
