/*
 * Fills a sheet with a title and an offline message, and reports one analytics event when it
 * mounts. It watches the offline flag in the store and asks its owner to close it once that flag
 * turns from offline to online. Closing and retrying are both left to the callbacks of the owner.
 */
import { useEffect } from 'react';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { errorScreenViewEvent } from '@/services/analytics/eventNames';
import { selectIsOffline } from '@/store/network/networkSelectors';
import { useAppSelector } from '@/store/react';
import { SheetTitle } from '../bottomSheet';
import { useHasChanged, useMountEffect } from '../hooks';
import { View } from '../view';
import { OfflineMessage } from './OfflineMessage';

const genericMessage =
  'You are offline and certain features might not be available. Please retry to connect to the internet.';
const databaseMessage =
  'The next time that you’re online, download the campground database for offline access.';

export interface OfflineNoticeProps {
  handleClose(): void;
  handleRetry(): void;
  /**
   * Left out, as when the notice opens by itself, the text about the campground database shows.
   */
  showGeneric?: boolean;
}

/** Explains what is missing without a connection, and goes when the connection is back. */
export function OfflineNotice({ handleClose, handleRetry, showGeneric }: OfflineNoticeProps) {
  useMountEffect(() => {
    AnalyticsService.event(errorScreenViewEvent, { screenName: 'You appear to be offline' });
  });
  const isOffline = useAppSelector(selectIsOffline);
  // Both halves are needed: losing the connection is a change too, and being online without a
  // change must not close the notice.
  const isBackOnline = useHasChanged(isOffline) && !isOffline;
  useEffect(() => {
    if (isBackOnline) handleClose();
  }, [isBackOnline, handleClose]);

  return (
    <>
      <SheetTitle title="No Internet Connection" closeID="nps_survey_close_button" onClose={handleClose} />
      <View.Column marginTop="mediumLarge" marginHorizontal="mediumLarge" flex>
        <OfflineMessage
          text={showGeneric ? genericMessage : databaseMessage}
          buttonLabel="Retry"
          eventID="nps_survey_submit"
          onRetry={handleRetry}
        />
      </View.Column>
    </>
  );
}
