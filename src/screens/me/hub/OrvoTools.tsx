import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import type { ScrollView as PlatformScrollView } from 'react-native';
import { getUserSubscriptions } from '@/actions/fetch';
import { ScrollView } from '@/components';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { useAppDispatch, useAppSelector } from '@/store/react';
import { selectCurrentUserId, selectIsAuthenticated } from '@/store/session/sessionSelectors';
import { MapDownloads } from '../../offline/hub/MapDownloads';
import { OfflineAccess } from '../../offline/hub/OfflineAccess';
import { OrvoMembershipCard } from '../membership/OrvoMembershipCard';
import { ORVO_BENEFIT_CARDS, ORVO_BENEFIT_SIMPLIFIED_CARDS } from './benefits';
import { GreetingCard } from './GreetingCard';
import { GuestRows } from './GuestRows';
import { getIsSimplifiedHub } from './getIsSimplifiedHub';
import { OrvoBenefitCard } from './OrvoBenefitCard';
import { SignInRow } from './SignInRow';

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
