import type { FormValues } from '@/components/form/types';
import {
  type AmenityQuestions,
  AmenityResponse,
} from '@/screens/campground/amenityQuestions/AmenityResponse';

const answers: Record<string, boolean | undefined> = {
  [AmenityResponse.Yes]: true,
  [AmenityResponse.No]: false,
};

/** The form's values as the server takes them: every question with yes, no or null. */
export function getRecord(values: FormValues, questions: AmenityQuestions = {}) {
  const answered = Object.values(questions).map(({ key }) => [key, answers[String(values[key])] ?? null]);
  return { ...values, ...Object.fromEntries(answered), type: 'campgrounds' as const };
}
