import {
  type NavigationProp,
  type ParamListBase,
  useFocusEffect,
  useNavigation,
} from '@react-navigation/native';
import { useCallback, useMemo, useRef, useState } from 'react';
import type { FormValues } from '@/components/form/types';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { useNotice } from '@/screens/auth/useNotice';
import type { AmenityQuestions } from '@/screens/campground/amenityQuestions/AmenityResponse';
import type { Campground } from '@/store/models/resources';
import { selectCampgroundAmenitiesQuestions } from '@/store/models/selectors';
import { useAppStore } from '@/store/react';
import { saveLocation } from '../../wizard/save/saveLocation';
import { getRecord } from './getRecord';
import { isSamePlace } from './isSamePlace';
import type { Saved } from './SubmissionContext';

/** Sends the new campground. A further save changes the one that waits for a connection, or that arrived meanwhile. */
export function useSubmitCampground() {
  const { dispatch, getState } = useAppStore();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const showNotice = useNotice();
  const [saved, setSaved] = useState<Saved>();
  const [created, setCreated] = useState<Campground>();
  /** What was saved last before the user went back to the choice of a category. */
  const earlier = useRef<Saved>(undefined);
  const runs = useRef(0);
  const edits = useRef(0);

  const submitCampground = async (values: FormValues) => {
    const run = runs.current;
    const edit = edits.current;
    const known =
      saved ?? (earlier.current && isSamePlace(earlier.current.values, values) ? earlier.current : null);
    const questions = selectCampgroundAmenitiesQuestions(getState()) as AmenityQuestions | undefined;
    const result = await dispatch(saveLocation(getRecord(values, questions, known?.id)));

    if (result.status === 'failed') {
      if (run === runs.current) setSaved(known ? { ...known, isWhole: false } : undefined);
      return;
    }
    const model = result.status === 'stored' ? (result.model as Campground | undefined) : undefined;
    const id = model?.id ?? (result.status === 'waiting' ? result.id : undefined) ?? known?.id;
    const next = id ? { id, values, isWhole: true } : undefined;
    // Only a browser's or a phone's way back leads from a form that is being sent. What is typed there stays.
    if (run !== runs.current) {
      earlier.current = next;
      if (model) showNotice(`${model.name} successfully added.`);
    } else if (!model || edit !== edits.current) {
      setSaved(next);
    } else {
      setSaved(undefined);
      earlier.current = undefined;
      setCreated(model);
    }
  };

  // The answer may come while another page lies above the flow.
  useFocusEffect(
    useCallback(() => {
      if (!created) return;
      setCreated(undefined);
      navigation.navigate('CampgroundForm', {
        screen: 'AddCampgroundSuccess',
        params: { campground: created },
      });
    }, [created, navigation]),
  );

  /** A browser's way forward can lead to the form after name and point were cleared. */
  const goToNameAndLocation = () =>
    navigation.navigate('CampgroundForm', { screen: 'CampgroundNameAndLocation' });

  const noteEdit = () => void edits.current++;
  const startOver = useLatestCallback(() => {
    runs.current++;
    earlier.current = saved ?? earlier.current;
    setSaved(undefined);
  });
  const submission = useMemo(() => ({ saved, startOver }), [saved, startOver]);
  return { submitCampground, submission, goToNameAndLocation, noteEdit };
}
