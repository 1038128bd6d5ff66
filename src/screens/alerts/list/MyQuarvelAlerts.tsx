import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { getAvailabilityScanRecords } from '@/actions/alerts';
import { asFetch } from '@/actions/asFetch';
import {
  FetchPlaceholder,
  Image,
  Text,
  useFetched,
  View,
  type ViewportHandle,
  ViewportScrollView,
} from '@/components';
import { MarketingInline } from '@/marketing/MarketingInline';
import { useAnimatedHeader } from '@/navigation/headers';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { myQuarvelAlertsPageView } from '@/services/analytics/eventNames';
import { useAppSelector } from '@/store/react';
import { selectCurrentUserId } from '@/store/session/sessionSelectors';
import type { AvailabilityScan } from '../quarvelAlertsSlice';
import { useQuarvelAlerts } from '../useQuarvelAlerts';
import { CtaSection } from './CtaSection';
import { groupScans } from './groupScans';
import { QuarvelAlertCard } from './QuarvelAlertCard';
import { useScrollToTop } from './useScrollToTop';

const scansFetch = asFetch(getAvailabilityScanRecords(), { request: 'availability-scans' });

function Section({ title, scans }: { title: string; scans: AvailabilityScan[] }) {
  if (scans.length === 0) return null;
  return (
    <View.Column marginTop="largeSmall" gap="medium">
      <Text.BodyBold accessibilityRole="header" style={{ letterSpacing: 1 }}>
        {title}
      </Text.BodyBold>
      {scans.map((scan) => (
        <QuarvelAlertCard key={`${scan.type}/${scan.id}`} availabilityScan={scan} />
      ))}
    </View.Column>
  );
}

/** The alerts of the user, and how many more there can be. */
export function MyQuarvelAlerts() {
  const { availabilityScans } = useQuarvelAlerts();
  const isSignedIn = Boolean(useAppSelector(selectCurrentUserId));
  const fetched = useFetched(isSignedIn ? scansFetch : null);
  const { load } = fetched;
  useEffect(load, [load]);
  const { active, inactive } = groupScans(availabilityScans.data);
  const viewport = useRef<ViewportHandle>(null);
  const scrollView = useRef<ScrollView>(null);
  const [onScroll, , onTitleLayout] = useAnimatedHeader({ title: 'Quarvel Alerts' }, ({ nativeEvent }) =>
    viewport.current?.registerScroll(nativeEvent.contentOffset.y),
  );
  useScrollToTop(scrollView);
  useFocusEffect(
    useCallback(() => {
      AnalyticsService.event(myQuarvelAlertsPageView, { screen: 'my_quarvel_alerts_screen' });
    }, []),
  );

  return (
    <ViewportScrollView
      ref={viewport}
      scrollViewRef={scrollView}
      testID="my_quarvel_alerts"
      isAnimated
      autoRegisterScroll={false}
      topInset="header"
      onScroll={onScroll}
    >
      <View.Column marginVertical="medium" marginHorizontal="mediumLarge">
        <Text.SubHeader textAlign="left" marginBottom="medium" onLayout={onTitleLayout}>
          Quarvel Alerts
        </Text.SubHeader>
        <CtaSection />
        <MarketingInline screenType="marketingAdSpotOne" isAd />
        {active.length + inactive.length === 0 && (
          <View.Column marginTop="largeSmall">
            <FetchPlaceholder
              fetched={fetched}
              failureText="Your alerts couldn’t be loaded."
              isInline
              empty={
                <Image
                  uri="alert_congrats"
                  width={180}
                  height={180}
                  scaleVertically
                  resizeMode="contain"
                  alignSelf="center"
                />
              }
            />
          </View.Column>
        )}
        <Section title="ACTIVE" scans={active} />
        <Section title="INACTIVE" scans={inactive} />
      </View.Column>
    </ViewportScrollView>
  );
}
