import { Button, ScrollView, Text, View } from '@/components';
import { useAnimatedHeader } from '@/navigation/headers';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { ProviderChoice } from '../providers/ProviderChoice';
import { OrDivider } from '../signIn/OrDivider';
import { LogoTitle } from './LogoTitle';

const background = '$colors-baseNeutral';

/** Where a new user of the start screen chooses how to sign up. */
export function ForcedAuthActionsScreen() {
  const navigation = useSafeNavigation();
  const [onScroll, , onTitleLayout] = useAnimatedHeader({ leftBack: true, title: 'Welcome Back' });

  return (
    <View.Column flex={1} backgroundColor={background}>
      <ScrollView
        isAnimated
        topColor={background}
        bottomColor={background}
        topInset="top"
        bottomInset="bottom"
        onScroll={onScroll}
      >
        <View.Column paddingHorizontal="mediumLarge">
          <LogoTitle onLayout={onTitleLayout}>Nice to Meet You!</LogoTitle>
          <Text.Body textAlign="center" marginBottom="mediumLarge">
            Create your account to get started.
          </Text.Body>
          <Button.Primary
            id="join"
            eventID="join_with_email"
            onPress={() => navigation.navigate('ForcedJoin', { screen: 'ForcedJoin' })}
          >
            <Text.CtaButton fontColor="$colors-baseWhite">Join with Email</Text.CtaButton>
          </Button.Primary>
          <ProviderChoice step="forcedProvider" above={<OrDivider />} />
          <View.Row alignItems="center" justifyContent="center" marginVertical="medium">
            <Text.Body>{'Already have an account?\u00a0\u00a0'}</Text.Body>
            <Button.Unstyled
              eventID="sign-in"
              testID="sign_in"
              onPress={() => navigation.navigate('ForcedSignIn', { screen: 'ForcedSignIn' })}
            >
              <Text.CtaButton fontColor="$colors-interactionPrimary">Sign In</Text.CtaButton>
            </Button.Unstyled>
          </View.Row>
        </View.Column>
      </ScrollView>
    </View.Column>
  );
}
