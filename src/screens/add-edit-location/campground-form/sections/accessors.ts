/*
 * Turns form values into the texts of summary rows, with undefined where there is nothing to show.
 */
import type { FormValues } from '@/components/form/types';
import { AmenityResponse, isAmenityResponse } from '@/screens/campground/amenityQuestions/AmenityResponse';
import type { SummaryRow } from './SectionConfig';

/**
 * An explicit false reads "No", while null or a missing value gives undefined.
 */
export const toYesNo = (value: unknown) => (typeof value === 'boolean' ? (value ? 'Yes' : 'No') : undefined);

/**
 * Looks up the name of the stored answer: 0 reads "Yes", 1 "No" and 2 "Unsure".
 */
export const fieldAccessor = (key: string) => (values: FormValues) => {
  const answer = values[key];
  return isAmenityResponse(answer) ? AmenityResponse[answer] : undefined;
};

export const yesNoRow = (label: string, id: string): SummaryRow => ({
  label,
  accessor: (values) => toYesNo(values[id]),
});

export const answerRow = (label: string, key: string): SummaryRow => ({
  label,
  accessor: fieldAccessor(key),
});

export const valueRow = (label: string, id: string): SummaryRow => ({
  label,
  accessor: (values) => values[id],
});
