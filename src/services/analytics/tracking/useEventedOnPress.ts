import { type ReactNode, useRef } from 'react';
import { snakeCase } from '@/utils/words';
import { AnalyticsService } from '../AnalyticsService';
import { useBlanketClickTracking } from './useBlanketClickTracking';

const REPEAT_PAUSE_MS = 250;

interface EventedPress {
  eventID?: string;
  id?: string;
  onPress?: (id?: string) => unknown;
  eventData?: Record<string, unknown>;
  children?: ReactNode;
}

/** The press handler of an evented control: reports the click, then does the control's work. */
export function useEventedOnPress({ eventID, id, onPress, eventData, children }: EventedPress) {
  const { sendBlanketClickEvent } = useBlanketClickTracking();
  const lastPressAt = useRef(Number.NEGATIVE_INFINITY);

  if (!onPress) return undefined;

  return () => {
    // Not the clock's time, which can be set back.
    const now = performance.now();
    const isRepeat = now - lastPressAt.current < REPEAT_PAUSE_MS;
    lastPressAt.current = now;
    if (isRepeat) return;

    const name = eventID || id;
    if (name) {
      sendBlanketClickEvent({ children, eventData });
      AnalyticsService.event(`${snakeCase(name)}_click`, { eventType: 'user_click', ...eventData });
    }
    onPress(id);
  };
}
