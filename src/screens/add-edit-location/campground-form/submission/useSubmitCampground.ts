/*
 * Submits a new campground under a client id that stays the same until startOver, so repeated
 * saves concern one record. The result of a save either becomes `saved`, which makes the next
 * submit a repeat, or waits in `created` until the form has focus and can move on to the success
 * page. Two refs, the latest client id and the edit count, tell an answer that arrives late
 * whether the form has been started over or changed since it was sent.
 */
import {
  type NavigationProp,
  type ParamListBase,
  useFocusEffect,
  useNavigation,
} from '@react-navigation/native';
import { useCallback, useMemo, useRef, useState } from 'react';
import type { FormValues } from '@/components/form/types';
import { useNotice } from '@/navigation/toast/useNotice';
import type { AmenityQuestions } from '@/screens/campground/amenityQuestions/AmenityResponse';
import type { Campground } from '@/store/models/resources';
import { selectCampgroundAmenitiesQuestions } from '@/store/models/selectors';
import { useAppStore } from '@/store/react';
import { generateClientId } from '@/utils/clientIds';
import { saveLocation } from '../../wizard/save/saveLocation';
import { getRecord } from './getRecord';
import type { Saved } from './SubmissionContext';

interface Created {
  campground: Campground;
  /** What was sent, and how many edits there were before. */
  saved: Saved;
  /**
   * The count from before sending, not from when the answer came.
   */
  edit: number;
}

/** Sends the new campground. A further save changes the one that waits for a connection, or that arrived meanwhile. */
export function useSubmitCampground() {
  const { dispatch, getState } = useAppStore();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const showNotice = useNotice();
  const [saved, setSaved] = useState<Saved>();
  const [created, setCreated] = useState<Created>();
  const [clientId, setClientId] = useState(generateClientId);
  // Refs are read after the await, where the state captured by submitCampground would still be
  // that of the render it was called from.
  const latestId = useRef(clientId);
  const edits = useRef(0);

  const submitCampground = async (values: FormValues) => {
    // Must be read before the await. With a count of 0 here and one edit during the sending, 0
    // differs from 1 later and the success page is withheld.
    const edit = edits.current;
    const questions = selectCampgroundAmenitiesQuestions(getState()) as AmenityQuestions | undefined;
    const record = getRecord(values, questions, saved !== undefined);
    const result = await dispatch(saveLocation({ ...record, clientId }));
    // The closure keeps the id it sent, while startOver changes the ref; they differ once another
    // campground has been begun.
    const isLeft = clientId !== latestId.current;

    if (result.status === 'failed') {
      // Remembering even a failed attempt makes the next submit a repeat, which sends emptied
      // values as null instead of leaving them out.
      if (!isLeft) setSaved({ id: clientId, values, isWhole: false });
      return;
    }
    const model = result.status === 'stored' ? (result.model as Campground | undefined) : undefined;
    if (isLeft) {
      if (model) showNotice(`${model.name} successfully added.`);
    } else {
      const kept = { id: clientId, values, isWhole: true };
      // Without a stored model there is no success page to show, so the values are kept at once
      // and the form stays.
      if (model) setCreated({ campground: model, saved: kept, edit });
      else setSaved(kept);
    }
  };

  // The answer may come while another page lies above the flow, on which the pin is moved perhaps.
  useFocusEffect(
    useCallback(() => {
      if (!created) return;
      // Cleared first so that the answer is handled once; the effect runs again for the changed
      // state and returns early.
      setCreated(undefined);
      const { campground, saved: kept, edit } = created;
      const isEdited = edit !== edits.current;
      setSaved(isEdited ? kept : undefined);
      if (!isEdited)
        navigation.navigate('CampgroundForm', { screen: 'AddCampgroundSuccess', params: { campground } });
    }, [created, navigation]),
  );

  /** A browser's way forward can lead to the form after name and point were cleared. */
  const goToNameAndLocation = () =>
    navigation.navigate('CampgroundForm', { screen: 'CampgroundNameAndLocation' });

  const noteEdit = () => void edits.current++;
  const startOver = useCallback(() => {
    // The ref changes at once, before the next render, so an answer that arrives in between is
    // already seen as left behind.
    latestId.current = generateClientId();
    setClientId(latestId.current);
    setSaved(undefined);
  }, []);
  const submission = useMemo(() => ({ clientId, saved, startOver }), [clientId, saved, startOver]);
  return { submitCampground, submission, goToNameAndLocation, noteEdit };
}
