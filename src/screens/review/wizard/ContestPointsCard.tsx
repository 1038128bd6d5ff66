import { Card, Text, View } from '@/components';
import { selectIsOffline } from '@/store/network/networkSelectors';
import { useAppSelector } from '@/store/react';
import { selectContestPoints } from '../reviewUISelectors';
import { CircularProgress } from './CircularProgress';
import { useReviewPoints } from './useReviewPoints';

/** What the review will earn in the contest. The card of the text step keeps the points up to date. */
export function ContestPointsCard({ screenID }: { screenID?: 'reviewForm' }) {
  const isOffline = useAppSelector(selectIsOffline);
  const { potentialPoints, remainingPoints } = useAppSelector(selectContestPoints);
  useReviewPoints(screenID === 'reviewForm' && !isOffline);
  if (isOffline) return null;
  const hasPoints = potentialPoints !== undefined && remainingPoints !== undefined;
  return (
    <View.Column marginTop="mediumLarge">
      <Card border>
        <View.Column backgroundColor="$colors-baseNeutral" padding="medium">
          <Text.TitleXSmallSans textAlign="left" marginBottom="base">
            MY CONTEST POINTS
          </Text.TitleXSmallSans>
          <View.Row alignItems="center">
            <CircularProgress
              percent={hasPoints && remainingPoints > 0 ? (potentialPoints / remainingPoints) * 100 : 0}
              radius={44}
              bgRingWidth={1}
              progressRingWidth={4}
              ringColor="$colors-accentsGold"
              ringBgColor="$colors-baseGrayLight"
              bgColor="$colors-baseNeutral"
            >
              {hasPoints && (
                <Text.BodyLargeBold>{`${potentialPoints} / ${remainingPoints}`}</Text.BodyLargeBold>
              )}
            </CircularProgress>
            <View.Column flex={1} marginLeft="medium">
              <Text.BodySmall textAlign="left">
                {hasPoints && (
                  <>
                    {'Earn up to '}
                    <Text.BodySmallSemiBold>{`${remainingPoints} points per review. `}</Text.BodySmallSemiBold>
                  </>
                )}
                Move up the Leaderboard to win. New prizes every month!
              </Text.BodySmall>
            </View.Column>
          </View.Row>
        </View.Column>
      </Card>
    </View.Column>
  );
}
