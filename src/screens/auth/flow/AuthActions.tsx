import { useContext, useLayoutEffect } from 'react';
import {
  Button,
  Image,
  ScreenModeContext,
  ScrollView,
  standardsParser,
  Text,
  useDisableAndroidBack,
  useInsets,
  useOfflineGuardedCallback,
  View,
} from '@/components';
import { useAnimatedHeader } from '@/navigation/headers';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { AuthActionContext } from '../AuthActionContext';
import { ProviderChoice } from '../providers/ProviderChoice';
import { LegalLinks } from './LegalLinks';
import { SheetCloseStrip } from './SheetCloseStrip';
import { useSheetDismissal } from './useSheetDismissal';
import { useSignedInExit } from './useSignedInExit';

const onlineOnly = { showGenericOfflineNotice: true, audience: { offlineUser: true } };

function useTopSpacing() {
  const mode = useContext(ScreenModeContext);
  const { isModal } = useContext(AuthActionContext);
  const { top, header } = useInsets();
  if (isModal) return {};
  return mode === 'tab'
    ? { paddingTop: top }
    : { paddingTop: header, paddingBottom: standardsParser('mediumLarge', true) };
}

/** Where a signed-out user chooses how to sign in or join. */
export function AuthActions() {
  const params = useRouteParams<'AuthActions'>();
  const { firstAppOpenCloseSignUpPrompt = false, disableAndroidBack = false } = params;
  const flow = useContext(AuthActionContext);
  const referralScreen = params.referralScreen ?? flow.referralScreen;
  const mode = useContext(ScreenModeContext);
  const navigation = useSafeNavigation();
  const topSpacing = useTopSpacing();

  useSheetDismissal();
  useSignedInExit();
  useDisableAndroidBack(disableAndroidBack);
  const [onScroll, , onTitleLayout] = useAnimatedHeader({
    leftBack: true,
    rightClose: firstAppOpenCloseSignUpPrompt,
    onRightPress: () => navigation.navigate('Root'),
    disableHeader: flow.isModal || mode === 'tab',
  });
  const { setEntryMethod } = flow;
  useLayoutEffect(() => {
    if (firstAppOpenCloseSignUpPrompt) setEntryMethod?.('firstAppOpenCloseSignUpPrompt');
  }, [firstAppOpenCloseSignUpPrompt, setEntryMethod]);

  const join = useOfflineGuardedCallback(
    () => navigation.navigate('Join', { screenMode: 'screen', referralScreen }),
    onlineOnly,
  );
  const signIn = useOfflineGuardedCallback(
    () => navigation.navigate('SignIn', { screen: 'SignIn', referralScreen }),
    onlineOnly,
  );

  return (
    <View.Column flex={1} backgroundColor="$colors-baseWhite">
      <SheetCloseStrip />
      <View.Column flex={1}>
        <ScrollView isAnimated bottomInset="bottom" contentContainerStyle={topSpacing} onScroll={onScroll}>
          <View.Column paddingHorizontal="mediumLarge" alignItems="center">
            <View.Column
              alignItems="center"
              paddingTop="base"
              marginBottom="largeSmall"
              onLayout={onTitleLayout}
            >
              <Image uri="quarvel_logo_loading" width={36} height={48} resizeMode="contain" />
              <Text.SubHeader marginTop="medium" accessibilityRole="header">
                To keep exploring, sign in or join for free
              </Text.SubHeader>
            </View.Column>
            <ProviderChoice
              step="choiceProvider"
              below={<Text.BodySmall marginBottom="medium">OR</Text.BodySmall>}
            />
            <Button.Primary fullWidth eventID="join_with_email" onPress={join}>
              <Text.CtaButton fontColor="$colors-baseWhite">Continue with Email</Text.CtaButton>
            </Button.Primary>
            <View.Row alignItems="center" marginTop="medium" marginBottom="mediumLarge">
              <Text.Body>{'Already have an account?\u00a0\u00a0'}</Text.Body>
              <Button.Unstyled eventID="sign-in" onPress={signIn}>
                <Text.CtaButton fontColor="$colors-interactionPrimary">Sign In</Text.CtaButton>
              </Button.Unstyled>
            </View.Row>
            <LegalLinks />
          </View.Column>
        </ScrollView>
      </View.Column>
    </View.Column>
  );
}
