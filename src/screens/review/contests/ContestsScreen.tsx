import { useCallback, useMemo, useRef } from 'react';
import {
  readableColumn,
  standardsParser,
  Text,
  useInsetsPadding,
  View,
  type ViewportHandle,
  ViewportProvider,
} from '@/components';
import { PagedList } from '@/components/list';
import { HeaderTypes, useAnimatedHeader } from '@/navigation/headers';
import { useRouteParams } from '@/navigation/useRouteParams';
import type { RankedUser } from '@/store/models/resources';
import { useAppDispatch, useAppSelector } from '@/store/react';
import { updateUI } from '@/store/ui/uiSlice';
import { isAndroid } from '@/utils/platform';
import { selectActiveLeaderboard } from '../contestSelectors';
import { ContestsHeader } from './ContestsHeader';
import { LeaderboardRow } from './LeaderboardRow';
import { StartReviewButton } from './StartReviewButton';
import { useContest } from './useContest';

/** In the place of a leaderboard that nobody is on yet. */
const NoScores = ({ campgroundId }: { campgroundId?: string }) => (
  <View.Column gap="medium" style={readableColumn}>
    <Text.Body textAlign="center">Be the first to score!</Text.Body>
    <StartReviewButton campgroundId={campgroundId} />
  </View.Column>
);

const nobody: RankedUser[] = [];

const getKey = ({ user }: RankedUser, index: number) => `${user?.id}-${index}`;
const renderRow = ({ item }: { item: RankedUser }) => <LeaderboardRow item={item} />;
const separator = () => (
  <View style={readableColumn}>
    <View.Divider marginHorizontal="medium" />
  </View>
);

function useContestsViewport() {
  const { header, top } = useInsetsPadding();
  return useMemo(() => {
    if (!isAndroid) return { bufferTop: header, bufferBottom: 0 };
    return { bufferTop: header + standardsParser('base', true) - top, bufferBottom: top };
  }, [header, top]);
}

/** What there is to win in a state's contest, how, and who is ahead. */
export function ContestsScreen() {
  const { campgroundId } = useRouteParams<'Contests'>();
  const dispatch = useAppDispatch();
  const { selectedStateId, isLoading, ranking } = useContest();
  const campers = useAppSelector(selectActiveLeaderboard)?.rankedUserInfo ?? nobody;
  const viewport = useRef<ViewportHandle>(null);
  const [onScroll, , onPictureLayout] = useAnimatedHeader(
    { title: 'Explorer Giveaway', leftBack: true, type: HeaderTypes.Transparent },
    ({ nativeEvent }) => viewport.current?.registerScroll(nativeEvent.contentOffset.y),
  );
  const selectState = useCallback(
    (id: string) => dispatch(updateUI({ selectedContestStateId: id })),
    [dispatch],
  );
  return (
    <ViewportProvider ref={viewport} viewportConfig={useContestsViewport()}>
      <PagedList
        testID="contests"
        fullWidth
        bounces={false}
        keyboardShouldPersistTaps="handled"
        bottomInset="bottom"
        // Goes on below the prizes where there are no rows.
        bottomColor={campers.length > 0 ? '$colors-baseWhite' : '$colors-baseNeutral'}
        data={campers}
        fetched={ranking}
        // One ring for both: that of the prizes stands right above.
        whileLoading={isLoading ? null : undefined}
        failureText="The leaderboard couldn’t be loaded."
        empty={<NoScores campgroundId={campgroundId} />}
        keyExtractor={getKey}
        renderItem={renderRow}
        ItemSeparatorComponent={separator}
        onScroll={onScroll}
        onLayout={({ nativeEvent }) => viewport.current?.registerLayout(nativeEvent.layout)}
        ListHeaderComponent={
          <ContestsHeader
            isLoading={isLoading}
            onStateSelected={selectState}
            selectedStateId={selectedStateId}
            onSubHeaderLayout={onPictureLayout}
            campgroundId={campgroundId}
          />
        }
      />
    </ViewportProvider>
  );
}
