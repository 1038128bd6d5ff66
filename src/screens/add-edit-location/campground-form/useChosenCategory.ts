/*
 * Reads the category from the form and, when the focused screen has no valid one, sends the user
 * to the category choice. The redirect happens in an effect, so callers still render once with
 * undefined and must cope with it.
 */
import {
  type NavigationProp,
  type ParamListBase,
  StackActions,
  useFocusEffect,
  useNavigation,
} from '@react-navigation/native';
import { useCallback } from 'react';
import { useFormValue } from '@/components/form/useForm';
import { type CampgroundCategory, isCampgroundCategory } from './categories';

const CHOICE = 'SelectCampgroundCategory';

/** The category of the new campground. Without one the screen gives way to the choice. */
export function useChosenCategory(): CampgroundCategory | undefined {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const value = useFormValue('category');
  // A value that is not a known category counts as none.
  const category = isCampgroundCategory(value) ? value : undefined;
  useFocusEffect(
    useCallback(() => {
      if (category) return;
      // If the choice is not in this stack yet, it replaces the current screen, so that going back
      // does not lead to a form without a category.
      const isBelow = navigation.getState()?.routes.some(({ name }) => name === CHOICE);
      if (isBelow) navigation.navigate(CHOICE);
      else navigation.dispatch(StackActions.replace(CHOICE));
    }, [category, navigation]),
  );
  return category;
}
