import { useRoute } from '@react-navigation/native';
import { useContext, useEffect, useLayoutEffect, useState } from 'react';
import {
  Button,
  Icon,
  Image,
  LoadingOverlay,
  ScrollView,
  Text,
  useOfflineGuardedCallback,
  View,
} from '@/components';
import { ScreenModeContext, useDisableAndroidBack, useInsets } from '@/components/hooks';
import { standardsParser } from '@/components/theme';
import { useAnimatedHeader } from '@/navigation/headers';
import { useSheetClose } from '@/navigation/headers/useSheetClose';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useAppSelector } from '@/store/react';
import { selectIsAuthenticated } from '@/store/session/sessionSelectors';
import { useAppBottomSheetModalContext } from '../AppBottomSheetModalContext';
import { AuthActionContext } from '../AuthActionContext';
import { useAuthExit } from '../exits/useAuthExit';
import { ThirdPartyAuth } from '../providers/ThirdPartyAuth';
import { LegalLinks } from './LegalLinks';

interface ChoiceParams {
  referralScreen?: string;
  firstAppOpenCloseSignUpPrompt?: boolean;
  disableAndroidBack?: boolean;
}

const onlineOnly = { showGenericOfflineNotice: true, audience: { offlineUser: true } };

/** The sheet is of use only to somebody signed out, and not over the search. */
function useSheetDismissal() {
  const { isModal, appNavigationRef } = useContext(AuthActionContext);
  const { authModalActions } = useAppBottomSheetModalContext();
  const isAuthenticated = useAppSelector(selectIsAuthenticated);
  useLayoutEffect(() => {
    if (isModal && isAuthenticated) authModalActions?.dismiss();
  }, [isModal, isAuthenticated, authModalActions]);
  useEffect(() => {
    if (appNavigationRef?.current?.getCurrentRoute()?.name === 'Search') authModalActions?.dismiss();
  });
}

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
  const params = (useRoute().params ?? {}) as ChoiceParams;
  const { firstAppOpenCloseSignUpPrompt = false, disableAndroidBack = false } = params;
  const flow = useContext(AuthActionContext);
  const referralScreen = params.referralScreen ?? flow.referralScreen;
  const mode = useContext(ScreenModeContext);
  const navigation = useSafeNavigation();
  const closeSheet = useSheetClose();
  const leave = useAuthExit();
  const [isLoading, setIsLoading] = useState(false);

  useSheetDismissal();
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
      {flow.isModal && (
        <View.Row justifyContent="flex-end" paddingHorizontal="medium" paddingTop="base">
          <Icon
            icon="close"
            size="mediumSmall"
            tintColor="$colors-baseBlack"
            hitSlop={{ top: 28, right: 28, bottom: 28, left: 28 }}
            eventID="close_button"
            onPress={closeSheet}
          />
        </View.Row>
      )}
      <ScrollView isAnimated bottomInset="bottom" contentContainerStyle={useTopSpacing()} onScroll={onScroll}>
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
          <ThirdPartyAuth
            border
            onAuthStarted={() => setIsLoading(true)}
            onAuthFailed={() => setIsLoading(false)}
            onAuthenticated={(user) => {
              setIsLoading(false);
              leave('choiceProvider', user);
            }}
          />
          <Text.BodySmall marginBottom="medium">OR</Text.BodySmall>
          <Button.Primary fullWidth eventID="join_with_email" onPress={join}>
            <Text.CtaButton fontColor="$colors-baseWhite">Continue with Email</Text.CtaButton>
          </Button.Primary>
          <View.Row alignItems="center" marginTop="medium" marginBottom="mediumLarge">
            <Text.Body>{'Already have an account?  '}</Text.Body>
            <Button.Unstyled eventID="sign-in" onPress={signIn}>
              <Text.CtaButton fontColor="$colors-interactionPrimary">Sign In</Text.CtaButton>
            </Button.Unstyled>
          </View.Row>
          <LegalLinks />
        </View.Column>
      </ScrollView>
      <LoadingOverlay isLoading={isLoading} />
    </View.Column>
  );
}
