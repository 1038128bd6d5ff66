import { memo } from 'react';
import type { FormValues } from '@/components/form/types';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { AmenityListItem } from './AmenityListItem';
import { type AmenityQuestions, AmenityResponse, isAmenityResponse } from './AmenityResponse';

export interface AmenityListProps {
  questions: AmenityQuestions;
  values: FormValues;
  /** Gets all values with the new answer among them. */
  onAmenityChange(values: FormValues): void;
}

const getChoice = (value: unknown) =>
  isAmenityResponse(value) ? (AmenityResponse[value] as keyof typeof AmenityResponse) : undefined;

/** Every question at once. */
export const AmenityList = memo(function AmenityList({
  questions,
  values,
  onAmenityChange,
}: AmenityListProps) {
  // Rows are not drawn again for each other's answers, so the values are read at the press.
  const answer = useLatestCallback((key: string, response: AmenityResponse) =>
    onAmenityChange({ ...values, [key]: response }),
  );
  return Object.values(questions).map((question) => (
    <AmenityListItem
      key={question.key}
      question={question}
      initialValue={getChoice(values[question.key])}
      onAmenityChange={answer}
    />
  ));
});
