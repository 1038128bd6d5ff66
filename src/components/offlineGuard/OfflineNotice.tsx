import { useEffect } from 'react';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { errorScreenViewEvent } from '@/services/analytics/eventNames';
import { selectIsOffline } from '@/store/network/networkSelectors';
import { useAppSelector } from '@/store/react';
import { Button } from '../button';
import { useHasChanged, useMountEffect } from '../hooks';
import { Icon } from '../icon';
import { Image } from '../image';
import { Text } from '../text';
import { ScaledStyleSheet } from '../theme';
import { EventedTouchableOpacity } from '../touchable';
import { View } from '../view';

const genericMessage =
  'You are offline and certain features might not be available. Please retry to connect to the internet.';
const databaseMessage =
  'The next time that you’re online, download the campground database for offline access.';

export interface OfflineNoticeProps {
  handleClose(): void;
  handleRetry(): void;
  showGeneric?: boolean;
}

/** Explains what is missing without a connection, and goes when the connection is back. */
export function OfflineNotice({ handleClose, handleRetry, showGeneric }: OfflineNoticeProps) {
  useMountEffect(() => {
    AnalyticsService.event(errorScreenViewEvent, { screenName: 'You appear to be offline' });
  });
  const isOffline = useAppSelector(selectIsOffline);
  const isBackOnline = useHasChanged(isOffline) && !isOffline;
  useEffect(() => {
    if (isBackOnline) handleClose();
  }, [isBackOnline, handleClose]);

  return (
    <>
      <View.Column
        backgroundColor="$colors-baseWhite"
        paddingTop="base"
        borderRadius="borderRadiusLarge"
        style={styles.header}
      >
        <View.Row justifyContent="space-between" alignItems="center" style={styles.headerRow}>
          <View.Column />
          <Text.BodySemiBold textAlign="center" accessibilityRole="header">
            No Internet Connection
          </Text.BodySemiBold>
          <EventedTouchableOpacity
            testID="nps_survey_close_button"
            eventID="nps_survey_close_button"
            accessibilityLabel="Close"
            hitSlop={16}
            onPress={handleClose}
            style={styles.close}
          >
            <Icon icon="close" size="mediumSmall" tintColor="$colors-baseBlack" />
          </EventedTouchableOpacity>
        </View.Row>
        <View.Divider />
      </View.Column>
      <View.Column marginTop="mediumLarge" marginHorizontal="mediumLarge" flex alignItems="center">
        <Image
          uri="offline"
          width={150}
          height={150}
          disableDimensionScaling
          resizeMode="contain"
          marginBottom="medium"
        />
        <Text.Title marginBottom="medium">You're Offline</Text.Title>
        <Text.Body textAlign="center" marginBottom="mediumLarge">
          {showGeneric ? genericMessage : databaseMessage}
        </Text.Body>
        <Button.Primary fullWidth eventID="nps_survey_submit" onPress={handleRetry}>
          <Text.CtaButton fontColor="$colors-baseWhite">Retry</Text.CtaButton>
        </Button.Primary>
      </View.Column>
    </>
  );
}

const styles = ScaledStyleSheet.create({
  header: { zIndex: 1 },
  headerRow: { marginBottom: '12@vs', marginLeft: '16@vs' },
  close: { marginRight: '@medium' },
});
