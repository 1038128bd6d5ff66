import { type Answer, post, put } from '@/api/requests';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import type { AppThunk } from '@/store/types';

type Request = AppThunk<Promise<Answer | undefined>>;

export const requestPasswordReset =
  (email: string): Request =>
  async (dispatch) => {
    const answer = await dispatch(post('reset-password', { user: { email } }));
    AnalyticsService.event('user_password_reset_request');
    return answer;
  };

interface NewPassword {
  password: string;
  passwordConfirmation: string;
  reset_password_token: string;
}

export const resetPassword =
  (user: NewPassword): Request =>
  async (dispatch) => {
    const answer = await dispatch(put('reset-password', { user }));
    AnalyticsService.event('user_password_reset');
    return answer;
  };
