import { readableColumn, Text, View } from '@/components';
import { StartReviewButton } from './StartReviewButton';

/** In the place of a leaderboard that nobody is on yet. */
export const NoScores = ({ campgroundId }: { campgroundId?: string }) => (
  <View.Column gap="medium" style={readableColumn}>
    <Text.Body textAlign="center">Be the first to score!</Text.Body>
    <StartReviewButton campgroundId={campgroundId} />
  </View.Column>
);
