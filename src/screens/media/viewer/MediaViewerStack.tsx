import { useRouteParams } from '@/navigation/useRouteParams';
import { ReviewScreenProvider } from '../../review/ReviewScreenContext';
import { MediaViewerScreen } from './MediaViewerScreen';

/** The viewer, which finds the photos of a review in the context. */
export function MediaViewerStack() {
  const { reviewId = '' } = useRouteParams<'MediaViewer'>();
  return (
    <ReviewScreenProvider id={String(reviewId)}>
      <MediaViewerScreen />
    </ReviewScreenProvider>
  );
}
