import mapValues from 'lodash/mapValues';
import type { FormValues } from '@/components/form/types';
import {
  type AmenityQuestions,
  AmenityResponse,
} from '@/screens/campground/amenityQuestions/AmenityResponse';

const answers: Record<string, boolean | undefined> = {
  [AmenityResponse.Yes]: true,
  [AmenityResponse.No]: false,
};

/** The form's values as the server takes them: every question with yes, no or null. `isRepeated`: an earlier save may have arrived. */
export function getRecord(values: FormValues, questions: AmenityQuestions = {}, isRepeated = false) {
  const answered = Object.values(questions).map(({ key }) => [key, answers[String(values[key])] ?? null]);
  // Left out, an emptied value would stay as it was saved before.
  const entered = isRepeated ? mapValues(values, (value) => value ?? null) : values;
  return { ...entered, ...Object.fromEntries(answered), type: 'campgrounds' as const };
}
