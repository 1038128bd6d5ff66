/*
 * Reads the questions through the selector and the answers from the form, and shows the questions
 * as a list or as cards, depending on a toggle in the ui slice. Both ways write back through the
 * form's setValues, and the new values then give a new count of answers, which goes to the store.
 * LoadedQuestions stands between, so neither way shows before there are questions or the attempt
 * to load them has ended.
 */
import pickBy from 'lodash/pickBy';
import { useEffect } from 'react';
import type { Fetch } from '@/actions/asFetch';
import { type ModelsSelector, useGetModelsForForm } from '@/components/form/fields/useGetModelsForForm';
import { useFormActions, useFormState } from '@/components/form/useForm';
import { Text } from '@/components/text';
import { View } from '@/components/view';
import { useAppDispatch, useAppSelector } from '@/store/react';
import { selectAmenitiesSheetToggle } from '@/store/ui/uiSelectors';
import { updateUI } from '@/store/ui/uiSlice';
import { AmenityList } from './AmenityList';
import { type AmenityQuestions, isAmenityResponse } from './AmenityResponse';
import { AmenitySelection } from './AmenitySelection';
import { LoadedQuestions } from './LoadedQuestions';

function useFormQuestions() {
  const errors = useFormState((state) => state.errors) ?? {};
  const values = useFormState((state) => state.values) ?? {};
  const { setValues = () => undefined } = useFormActions();
  return { errors, values, setValues };
}

export interface FormQuestionsProps {
  label?: string;
  options?: { selector?: ModelsSelector; fetch?: Fetch };
  /** Key of the ui slice that receives the count of answered questions. */
  countField?: string;
}

const noQuestions: AmenityQuestions = {};

/** Questions on a place's amenities: one at a time on cards, or all in a list. */
export function FormQuestions({ label, options, countField }: FormQuestionsProps) {
  const dispatch = useAppDispatch();
  const isList = useAppSelector(selectAmenitiesSheetToggle);
  const { values, setValues } = useFormQuestions();
  const questions = (useGetModelsForForm(options?.selector) ?? noQuestions) as AmenityQuestions;

  // A 0 is a real answer (Yes), so the check is for a known number and not for a truthy value: {
  // water: 0, toilets: 2, showers: null } counts 2.
  const count = Object.values(questions).filter(({ key }) => isAmenityResponse(values[key])).length;
  // Depends on the count and not on the values, so other edits in the form, or a changed answer,
  // dispatch nothing.
  useEffect(() => {
    if (countField) dispatch(updateUI({ [countField]: count }));
  }, [dispatch, countField, count]);

  // The cards get only questions whose value is undefined or null, so an answer of 0 isn't asked
  // again. This set shrinks with each answer, which AmenitySelection allows for by keeping its
  // first one.
  return (
    <View.Column marginBottom="mediumLarge">
      <Text.SubHeader textAlign="left">{label}</Text.SubHeader>
      <Text.Body marginBottom={isList ? 'base' : 'mediumLarge'}>
        As our eyes on the ground, you have the chance to tell us first hand about this campground.
      </Text.Body>
      <LoadedQuestions questions={questions} fetch={options?.fetch}>
        {isList ? (
          <AmenityList questions={questions} values={values} onAmenityChange={setValues} />
        ) : (
          <AmenitySelection
            questions={pickBy(questions, ({ key }) => values[key] === undefined || values[key] === null)}
            onAmenityChange={setValues}
            completedSubtitle="Save campground to continue."
            answerAsAmenityResponse
          />
        )}
      </LoadedQuestions>
    </View.Column>
  );
}
