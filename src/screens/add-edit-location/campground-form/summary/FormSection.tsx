/*
 * Shows one section of the form as a title with a badge, above either an "Add" button or the
 * summary of its values. The display values are derived from the form's context and decide which
 * of the two appears and how the badge looks. The unfolding state lives here because the animated
 * summary below sets it while the badge beside the title reads it.
 */
import { useContext, useMemo, useState } from 'react';
import { Button } from '@/components/button';
import { FormContext } from '@/components/form/FormContext';
import { useGetModelDisplayValue } from '@/components/form/fields/useGetModelDisplayValue';
import { Text } from '@/components/text';
import { View } from '@/components/view';
import type { SectionConfig, SummaryRow } from '../sections/SectionConfig';
import { FormSectionAnimator } from './FormSectionAnimator';
import { getSummary } from './getSummary';
import { StatusBadge } from './StatusBadge';
import { useEditSection } from './useEditSection';

/**
 * One shared array, since a new one at each render would defeat the memo in useDisplayValues.
 */
const noRows: SummaryRow[] = [];

function useDisplayValues(rows: SummaryRow[]) {
  const { values } = useContext(FormContext);
  const getDisplayValue = useGetModelDisplayValue();
  // The result has the order and length of the rows, so an index addresses both. A change to any
  // form value yields a new array, even if its content is equal.
  return useMemo(
    () => rows.map(({ accessor }) => getDisplayValue(accessor, values ?? {})),
    [rows, values, getDisplayValue],
  );
}

/** A section of the form: an invitation to fill it, or what has been entered. */
export function FormSection({ sectionConfig }: { sectionConfig: SectionConfig }) {
  const { summary } = sectionConfig;
  const rows = summary?.content ?? noRows;
  const displayValues = useDisplayValues(rows);
  // For the values 'Lot 1' and '' both flags are false: the summary is shown, with the badge still
  // pale.
  const { isEmpty, isComplete } = getSummary(displayValues);
  const [isUnfolding, setIsUnfolding] = useState(false);
  const edit = useEditSection(sectionConfig);
  // Comes after the hooks, because React needs them called in the same order at each render.
  if (!summary) return null;

  const { title, placeholder } = summary;
  return (
    <View.Column marginBottom="large">
      <View.Row alignItems="center" marginBottom="base">
        <View.Column flex={1}>
          <Text.Title accessibilityRole="header" textAlign="left">
            {title}
          </Text.Title>
        </View.Column>
        <StatusBadge isLoading={isUnfolding && !isEmpty} isComplete={isComplete} />
      </View.Row>
      {isEmpty ? (
        <>
          {placeholder ? <Text.Body marginBottom="medium">{placeholder}</Text.Body> : null}
          <Button.Outline eventID="reservation_complete" onPress={edit}>
            <Text.CtaButton fontColor="$colors-interactionPrimary">Add {title}</Text.CtaButton>
          </Button.Outline>
        </>
      ) : (
        <FormSectionAnimator
          title={title}
          rows={rows}
          displayValues={displayValues}
          editOnPress={edit}
          setLoading={setIsUnfolding}
        />
      )}
    </View.Column>
  );
}
