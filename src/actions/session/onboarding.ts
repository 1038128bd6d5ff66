import { selectCurrentUser } from '@/store/models/selectors';
import type { AppThunk } from '@/store/types';
import { selectBypassOnboardingRequirement } from '@/store/ui/uiSelectors';
import { updateUI } from '@/store/ui/uiSlice';

/** A user who signed up before camper types existed is not held up by the question for them. */
export const bypassOnboardingRequirement = (): AppThunk => (dispatch, getState) => {
  const user = selectCurrentUser(getState());
  if (user && !user.camperType) dispatch(updateUI({ bypassOnboardingRequirement: true }));
};

export const clearOnboardingRequirement = (): AppThunk => (dispatch, getState) => {
  if (selectBypassOnboardingRequirement(getState()))
    dispatch(updateUI({ bypassOnboardingRequirement: false }));
};
