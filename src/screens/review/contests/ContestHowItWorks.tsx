import { memo } from 'react';
import { Button, Icon, type IconKey, Text, useGuardedCallback, View } from '@/components';
import { updateAppliedSearch } from '@/map/search/updateAppliedSearch';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { CONTEST_RULES } from '@/services/links';
import { useAppDispatch } from '@/store/react';
import { updateUI } from '@/store/ui/uiSlice';
import { navigateNext } from '@/utils/navigateNext';
import { Band } from './Band';

const MAP_DELAY_MS = 250;
const white = '$colors-baseWhite';
const gold = '$colors-accentsGold';

type Rule = [icon: IconKey, title: string, points: number];
const rules: Rule[][] = [
  [
    ['contestReview', 'Write a Review', 2],
    ['contestPhoto', 'Upload Photos', 3],
  ],
  [
    ['contestVideo', 'Upload Videos', 8],
    ['contestShare', 'Share your Review', 5],
  ],
];

const PointRule = ({ rule: [icon, title, points] }: { rule: Rule }) => (
  <View.Column flex alignItems="center" gap="small">
    <Icon icon={icon} size={60} tintColor={gold} />
    <Text.TitleXSmall fontColor={white}>{title}</Text.TitleXSmall>
    <Text.TitleXSmallSans fontColor={gold}>{`+ ${points} POINTS`}</Text.TitleXSmallSans>
  </View.Column>
);

function SearchUnreviewed() {
  const dispatch = useAppDispatch();
  const navigation = useSafeNavigation();
  const search = useGuardedCallback(() => {
    const searchFilters = { pioneer: 'unreviewed' };
    dispatch(updateUI({ displayedMapKey: 'search_tab' }));
    dispatch(updateAppliedSearch({ searchFilters }, 'search_tab'));
    navigateNext(() => navigation.navigate('Search', { screen: 'Search' }), MAP_DELAY_MS);
  }, [dispatch, navigation]);
  return (
    <Button.Primary id="search_unreviewed" eventID="search_unreviewed" onPress={search}>
      <Text.CtaButton fontColor={white}>Search Unreviewed Campgrounds</Text.CtaButton>
    </Button.Primary>
  );
}

/** What brings how many points. */
export const ContestHowItWorks = memo(function ContestHowItWorks() {
  const navigation = useSafeNavigation();
  const openRules = () =>
    navigation.navigate('MagazineView', { link: CONTEST_RULES, headerTitle: 'Contest Rules' });
  return (
    <Band color="$colors-baseBrown">
      <Text.BodySmallSemiBold fontColor={white}>HOW IT WORKS</Text.BodySmallSemiBold>
      <Text.SubHeader fontColor={white}>Post the Most Useful Reviews to Win</Text.SubHeader>
      <Icon icon="contestMap" size={66} tintColor={gold} />
      <Text.TitleSmall fontColor={white}>Double your Points - write the first review!</Text.TitleSmall>
      <Text.TitleXSmallSans fontColor={gold} letterSpacing={1}>
        TOTAL POINTS X 2
      </Text.TitleXSmallSans>
      <SearchUnreviewed />
      {rules.map((row) => (
        <View.Row key={row[0][0]} alignSelf="stretch" gap="base" marginTop="medium">
          {row.map((rule) => (
            <PointRule key={rule[0]} rule={rule} />
          ))}
        </View.Row>
      ))}
      <Text.BodyXSmall
        fontColor={white}
        textAlign="center"
        marginTop="medium"
        eventID="contest_rules"
        onPress={openRules}
      >
        {'Read the Official Rules >'}
      </Text.BodyXSmall>
      <Text.BodyXSmall fontColor={white} textAlign="center">
        Winners are selected based on number of points and usefulness of reviews.
      </Text.BodyXSmall>
    </Band>
  );
});
