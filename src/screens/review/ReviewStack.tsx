import { useRouteParams } from '@/navigation/useRouteParams';
import { ReviewScreen } from './ReviewScreen';
import { ReviewScreenProvider } from './ReviewScreenContext';

/** One review, which its screen reads from the context. */
export function ReviewStack() {
  const { reviewId = '' } = useRouteParams<'Review'>();
  return (
    <ReviewScreenProvider id={String(reviewId)}>
      <ReviewScreen />
    </ReviewScreenProvider>
  );
}
