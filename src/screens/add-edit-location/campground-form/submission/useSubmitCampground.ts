import {
  type NavigationProp,
  type ParamListBase,
  useFocusEffect,
  useNavigation,
} from '@react-navigation/native';
import { useCallback, useMemo, useState } from 'react';
import type { FormValues } from '@/components/form/types';
import type { AmenityQuestions } from '@/screens/campground/amenityQuestions/AmenityResponse';
import type { Campground } from '@/store/models/resources';
import { selectCampgroundAmenitiesQuestions } from '@/store/models/selectors';
import { useAppStore } from '@/store/react';
import { saveLocation } from '../../wizard/save/saveLocation';
import { getRecord } from './getRecord';

/** Sends the new campground. While it waits for a connection, the next save changes what waits. */
export function useSubmitCampground() {
  const { dispatch, getState } = useAppStore();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const [waiting, setWaiting] = useState<{ id?: string; values?: FormValues }>();
  const [created, setCreated] = useState<Campground>();

  const submitCampground = async (values: FormValues) => {
    const questions = selectCampgroundAmenitiesQuestions(getState()) as AmenityQuestions | undefined;
    const id = waiting?.id;
    const result = await dispatch(saveLocation({ ...getRecord(values, questions), id }));
    if (result.status === 'waiting') setWaiting({ id: result.id ?? id, values });
    else setWaiting(id ? { id } : undefined);
    if (result.status === 'stored') setCreated(result.model as Campground | undefined);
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

  const startOver = useCallback(() => setWaiting(undefined), []);
  const submission = useMemo(() => ({ waiting, startOver }), [waiting, startOver]);
  return { submitCampground, submission, goToNameAndLocation };
}
