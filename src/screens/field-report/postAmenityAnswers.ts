import { getWriteResult, patchCampground } from '@/actions/write';
import { selectAmenitySelections } from '@/screens/review/reviewUISelectors';
import { setAmenitySelection } from '@/screens/review/reviewUISlice';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { selectIsAuthenticated } from '@/store/session/sessionSelectors';
import type { AppThunk } from '@/store/types';

const underWay = new WeakSet<object>();

/** Writes the held answers to the campground. What could not be written stays held. */
export const postAmenityAnswers =
  (campgroundId: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const answers = selectAmenitySelections(getState());
    const isEmpty = Object.keys(answers).length === 0;
    if (isEmpty || underWay.has(answers) || !selectIsAuthenticated(getState())) return;

    underWay.add(answers);
    const result = await dispatch(
      getWriteResult(patchCampground({ ...answers, id: campgroundId, type: 'campgrounds' })),
    );
    underWay.delete(answers);
    if (result.status === 'failed')
      AnalyticsService.exception('field_report_answers_failed', result.error, { campgroundId });
    // By now a review may hold answers of its own.
    else if (selectAmenitySelections(getState()) === answers) dispatch(setAmenitySelection({}));
  };
