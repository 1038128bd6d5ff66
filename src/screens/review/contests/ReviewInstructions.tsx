import { Text } from '@/components';
import { Band } from './Band';
import { StartReviewButton } from './StartReviewButton';

export const ReviewInstructions = ({ campgroundId }: { campgroundId?: string }) => (
  <Band>
    <Text.SubHeader>{'Review Campgrounds,\nwin gear.'}</Text.SubHeader>
    <Text.Body textAlign="center" letterSpacing={-0.2}>
      With every campground you review on The Quarvel, you’ll enter to win prizes from our favorite outdoor
      brands. There are new winners every three months, so keep it up!
    </Text.Body>
    <StartReviewButton campgroundId={campgroundId} />
  </Band>
);
