import { PlainScreen } from '@/navigation/PlainScreen';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useAuthProtectedRoute } from '../auth/gates/useAuthProtectedRoute';

/** Writing a review takes an account. */
export function EditReviewStack() {
  const { referralScreen } = useRouteParams<'EditReview'>();
  return useAuthProtectedRoute(<PlainScreen title="Write a Review" />, {
    screenMode: 'screen',
    referralScreen,
  });
}
