/*
 * Shows the name of the user's level, the number of contributions and the way to the next level in
 * a small card. The data comes from the level record, while the user passed in is only handed on
 * to the Levels screen, which takes the name and the check for one's own profile from it.
 */
import { Button, Card, Image, ScaledStyleSheet, Text, View } from '@/components';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useUserLevelInfo } from '../useUser';
import { ProfileSection } from './ProfileSection';
import type { SectionProps } from './User';

/** How far the user has climbed among the contributors. */
export function UserLevels({ user }: SectionProps) {
  const { id, contributions, currentLevel } = useUserLevelInfo();
  const navigation = useSafeNavigation();
  // This id belongs to the level record, not to the user, so a loaded user without such a record
  // gets no card.
  if (!id) return null;
  return (
    <ProfileSection>
      <Card border marginTop="medium">
        <View.Column
          alignItems="flex-start"
          paddingVertical="base"
          backgroundColor="$colors-baseNeutral"
          style={styles.band}
        >
          <Text.TitleSmall textAlign="left">{currentLevel?.name}</Text.TitleSmall>
          <Text.BodySmall>{`${contributions?.total || 0} Contributions`}</Text.BodySmall>
        </View.Column>
        <View.Column alignItems="flex-start" paddingVertical="base" style={styles.beside}>
          <Text.BodySmall textAlign="left">{currentLevel?.progressDescription}</Text.BodySmall>
          <Button.Unstyled
            eventID="levels_learn_more"
            onPress={() => navigation.navigate('Levels', { user })}
            style={styles.link}
          >
            <Text.CtaAction fontColor="$colors-interactionPrimary">Learn More</Text.CtaAction>
          </Button.Unstyled>
        </View.Column>
        <View style={styles.picture}>
          <Image
            uri={currentLevel?.imageUrlMedium}
            width={68}
            height={80}
            scaleVertically
            resizeMode="contain"
          />
        </View>
      </Card>
    </ProfileSection>
  );
}

/**
 * The picture lies over both bands and takes no space in the layout. Its width equals the left
 * padding of the two, so the three values have to change together. As it ignores touches, it can't
 * block what lies beneath, and minHeight keeps the lower band from collapsing under a short text.
 */
const styles = ScaledStyleSheet.create({
  // Room for the picture.
  band: { paddingLeft: '100@vs', borderTopLeftRadius: 6, borderTopRightRadius: 6 },
  beside: { paddingLeft: '100@vs', paddingRight: '@medium', minHeight: '50@vs' },
  link: { paddingHorizontal: 0 },
  picture: {
    position: 'absolute',
    top: '@mediumSmall',
    width: '100@vs',
    alignItems: 'center',
    pointerEvents: 'none',
  },
});
