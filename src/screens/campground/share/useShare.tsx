import { useCallback } from 'react';
import { Text } from '@/components';
import { useToast } from '@/navigation/toast/ToastProvider';
import { clipboard } from '@/platform/clipboard';
import { type ShareContent, type ShareNetwork, share as shareSheet } from '@/platform/share';
import { useAuthProtectedCallback } from '@/screens/auth/gates/useAuthProtectedCallback';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { listShareEvent } from '@/services/analytics/eventNames';
import { useAppStore } from '@/store/react';
import { isIos } from '@/utils/platform';
import { getShareContent, type SharedModel } from './getShareContent';
import { selectWebHost } from './webLinks';

/** iOS drops a sheet that opens while the press, or the sign-in flow, is still closing something. */
const SHEET_DELAY_MS = isIos ? 500 : 0;

async function share(content: ShareContent) {
  const result = await shareSheet.open(content);
  // The sheet of iOS copies the message without the link.
  if (isIos && result.success && result.message.includes('Copy') && content.url)
    await clipboard.setText(content.url);
  return result;
}

/** Hands a model's public link to the system's share sheet or to one network. */
export function useShare(referralScreen?: string) {
  const { getState } = useAppStore();
  const { queueToast } = useToast();

  const shareModel = useCallback(
    async (model: SharedModel, network?: ShareNetwork) => {
      if (model.type === 'lists') AnalyticsService.event(listShareEvent, { shareTarget: network });
      const content = getShareContent(model, selectWebHost(getState()));
      const result = await (network ? shareSheet.openNetwork(network, content) : share(content));
      if (result.isCopied) {
        const renderToast = () => <Text.BodySmall fontColor="$colors-baseWhite">Link copied</Text.BodySmall>;
        queueToast({ backgroundColor: '$colors-interactionActive', renderToast }, 'large');
      }
      return result;
    },
    [getState, queueToast],
  );

  const shareModelWithAuth = useAuthProtectedCallback(
    // A sheet that is closed without sharing may fail.
    (model: SharedModel) => setTimeout(() => shareModel(model).catch(() => undefined), SHEET_DELAY_MS),
    { resumeAfterAuth: true, screenModeOverride: 'screen', referralScreen, resetAfterRun: true },
  );
  return { share, shareModel, shareModelWithAuth };
}
