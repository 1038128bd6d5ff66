import {
  CommonActions,
  type NavigationProp,
  type ParamListBase,
  StackActions,
  useNavigation,
} from '@react-navigation/native';
import { useMemo } from 'react';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useWizard } from './ReviewWizardContext';

/** The `stepIndex` of each. */
export const ReviewStep = { rating: 0, text: 1, photos: 2, amenities: 3, sharing: 4, thanks: 5 } as const;

/** The ways from one step to another. */
export function useReviewWizard() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { stepIndex = 0 } = useRouteParams<'EditReview'>();
  const { exit } = useWizard();
  return useMemo(() => {
    return {
      /** A press or timer of a step that has been left opens nothing. */
      next() {
        const params = { stepIndex: stepIndex + 1 };
        if (navigation.isFocused()) navigation.dispatch(StackActions.push('EditReview', params));
      },
      /** Goes on after saving: the steps before can't be reached again. */
      goOnSaved() {
        const routes = [{ name: 'EditReview', params: { stepIndex: ReviewStep.sharing } }];
        navigation.dispatch({
          ...CommonActions.reset({ index: 0, routes }),
          target: navigation.getState()?.key,
        });
      },
      goBack: () => navigation.goBack(),
      exit,
    };
  }, [navigation, stepIndex, exit]);
}
