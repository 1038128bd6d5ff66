import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import type { ScrollView as PlatformScrollView } from 'react-native';
import { getUserSubscriptions } from '@/actions/fetch';
import {
  Button,
  Card,
  ScaledStyleSheet,
  ScrollView,
  Text,
  useOfflineGuardedCallback,
  View,
} from '@/components';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { useAppDispatch, useAppSelector } from '@/store/react';
import { selectCurrentUserId, selectIsAuthenticated } from '@/store/session/sessionSelectors';
import { MapDownloads } from '../../offline/hub/MapDownloads';
import { OfflineAccess } from '../../offline/hub/OfflineAccess';
import { OrvoMembershipCard } from '../membership/OrvoMembershipCard';
import { ORVO_BENEFIT_CARDS, ORVO_BENEFIT_SIMPLIFIED_CARDS } from './benefits';
import { GuestRows } from './GuestRows';
import { getIsSimplifiedHub } from './getIsSimplifiedHub';
import { OrvoBenefitCard } from './OrvoBenefitCard';

const onlineOnly = { showGenericOfflineNotice: true, audience: { offlineUser: true } };

function SignInRow({ isSimplified }: { isSimplified: boolean }) {
  const navigation = useSafeNavigation();
  const signIn = useOfflineGuardedCallback(
    () => navigation.navigate('AuthActions', { screen: 'SignIn' }),
    onlineOnly,
  );
  return (
    <View.Row justifyContent="center" marginTop="mediumSmall" marginBottom={isSimplified ? 'base' : 'none'}>
      <Button.Unstyled testID="sign_in" eventID="account_cta_orvo_tools" onPress={() => signIn()}>
        <Text.CtaAction fontColor="$colors-interactionPrimary">Sign In</Text.CtaAction>
      </Button.Unstyled>
    </View.Row>
  );
}

const GreetingCard = () => (
  <Card
    border
    padding="medium"
    marginHorizontal="mediumLarge"
    marginTop="mediumLarge"
    marginBottom="medium"
    alignItems="center"
    style={styles.card}
  >
    <Text.BodyLargeBold textAlign="center" fontColor="$colors-accentsTeal" style={styles.heading}>
      YOUR ORVO BENEFITS
    </Text.BodyLargeBold>
    <Text.Body textAlign="center">Thank you for being a ORVO member of The Quarvel!</Text.Body>
  </Card>
);

/** The benefits hub: every tool of a member on one page. */
export function OrvoTools() {
  const dispatch = useAppDispatch();
  const scrollRef = useRef<PlatformScrollView>(null);
  const isAuthenticated = useAppSelector(selectIsAuthenticated);
  const userId = useAppSelector(selectCurrentUserId);
  const isSimplified = getIsSimplifiedHub();

  useFocusEffect(
    useCallback(() => {
      AnalyticsService.event(isAuthenticated ? 'screen_view_orvo_tools' : 'screen_view_orvo_benefits');
    }, [isAuthenticated]),
  );
  useEffect(() => {
    if (userId) dispatch(getUserSubscriptions(userId));
  }, [dispatch, userId]);

  return (
    <ScrollView
      testID="profileOrvoToolsScrollView"
      scrollViewRef={scrollRef}
      topInset={isAuthenticated ? 'none' : 'top'}
      bottomInset="bottom"
    >
      {!isAuthenticated && <SignInRow isSimplified={isSimplified} />}
      <GreetingCard />
      {(isSimplified ? ORVO_BENEFIT_SIMPLIFIED_CARDS : ORVO_BENEFIT_CARDS).map((benefit) => (
        <OrvoBenefitCard key={benefit.type} {...benefit} />
      ))}
      {!isSimplified && (
        <>
          <OfflineAccess />
          <MapDownloads scrollRef={scrollRef} />
        </>
      )}
      <OrvoMembershipCard isEmbedded />
      {!isAuthenticated && <GuestRows />}
    </ScrollView>
  );
}

const styles = ScaledStyleSheet.create({
  card: { backgroundColor: '$colors-successGreen' },
  heading: { letterSpacing: 1 },
});
