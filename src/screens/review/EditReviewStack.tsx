import { useRoute } from '@react-navigation/native';
import { PlainScreen } from '@/navigation/PlainScreen';
import { useAuthProtectedRoute } from '../auth/gates/useAuthProtectedRoute';

/** Writing a review takes an account. */
export function EditReviewStack() {
  const { referralScreen } = (useRoute().params ?? {}) as { referralScreen?: string };
  return useAuthProtectedRoute(<PlainScreen title="Write a Review" />, {
    screenMode: 'screen',
    referralScreen,
  });
}
