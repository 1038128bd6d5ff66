import { type Answer, post, put } from '@/api/requests';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { clearRequest } from '@/store/requests/requestsSlice';
import type { AppThunk } from '@/store/types';

/** Answers that could only mean that there is no such account. */
const UNKNOWN_ACCOUNT = [403, 404, 410];

/**
 * Asks for an e-mail with a reset link, and tells whether the server took the request. Whether the address has an
 * account stays hidden.
 */
export const requestPasswordReset =
  (email: string): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const answer = await dispatch(post('reset-password', { user: { email } }));
    if (!answer) {
      const status = getState().requests.POST['reset-password']?.errors?.[0]?.status;
      if (!status || !UNKNOWN_ACCOUNT.includes(status)) return false;
      dispatch(clearRequest('reset-password', 'POST'));
    }
    AnalyticsService.event('user_password_reset_request');
    return true;
  };

interface NewPassword {
  password: string;
  passwordConfirmation: string;
  reset_password_token: string;
}

/** Gives nothing when the server could not answer; the password is then the old one. */
export const resetPassword =
  (user: NewPassword): AppThunk<Promise<Answer | undefined>> =>
  async (dispatch) => {
    const answer = await dispatch(put('reset-password', { user }));
    if (answer) AnalyticsService.event('user_password_reset');
    return answer;
  };
