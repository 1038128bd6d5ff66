/*
 * Makes its children a link that opens the document's address and can close the marketing prompt.
 * Without settings the children are drawn with nothing to press.
 */
import { EventedTouchableOpacity } from '@/components';
import { setMarketingPromptConfig } from '@/navigation/prompt/promptSlice';
import { openURL } from '@/services/urls';
import { useAppDispatch } from '@/store/react';
import { decodeEntities } from '../fillPlaceholders';
import type { TemplateProps } from './TemplateProps';

interface Config {
  link: string;
  /** Closes the marketing prompt. */
  hideOnPress: boolean;
  eventID: string;
  eventData: Record<string, unknown>;
}

export function MarketingLink({ config, children }: TemplateProps<Config>) {
  const dispatch = useAppDispatch();
  if (!config) return children;
  const { hideOnPress, eventID, eventData } = config;
  // Decoded once, so the opened address and the fallback event name agree.
  const link = typeof config.link === 'string' ? decodeEntities(config.link) : '';
  const follow = () => {
    // The prompt is closed right after the call, without waiting for the address to open.
    openURL(link);
    if (hideOnPress) dispatch(setMarketingPromptConfig(null));
  };
  return (
    <EventedTouchableOpacity
      testID="marketing_link"
      eventID={eventID || `marketing_link_${link}`}
      eventData={eventData}
      onPress={follow}
    >
      {children}
    </EventedTouchableOpacity>
  );
}
