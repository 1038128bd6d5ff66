import type BottomSheet from '@gorhom/bottom-sheet';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useLatestCallback } from '../hooks/useLatestCallback';

const ASK_AGAIN_MS = 100;
const MAX_CLOSE_CALLS = 12;

/**
 * Sends the sheet up when it gets content and down on `close`, and makes sure that it arrives. The sheet ignores calls
 * until it has measured itself, and a close while its rise shows no movement yet; it also never tells of an end when
 * its measures change on the way down. `key` names the sheet to draw: a new one, closed, takes the place of one that is
 * stuck.
 */
export function useSheetMotion(content: object | undefined, onClosed: () => void) {
  const sheetRef = useRef<BottomSheet>(null);
  const motion = useRef<'closed' | 'asked' | 'up' | 'down'>('closed');
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);
  const [key, setKey] = useState(0);
  const newestKey = useRef(0);

  const repeat = useCallback((ask: () => void) => {
    clearInterval(timer.current);
    timer.current = setInterval(ask, ASK_AGAIN_MS);
    ask();
  }, []);
  const renew = useCallback(() => {
    newestKey.current += 1;
    setKey(newestKey.current);
  }, []);
  const end = () => {
    clearInterval(timer.current);
    motion.current = 'closed';
    onClosed();
  };

  useEffect(() => {
    if (!content) return;
    if (motion.current === 'down') renew();
    if (motion.current !== 'up') motion.current = 'asked';
    repeat(() => {
      if (motion.current === 'asked') sheetRef.current?.snapToIndex(0);
      else clearInterval(timer.current);
    });
    return () => clearInterval(timer.current);
  }, [content, renew, repeat]);

  const close = useLatestCallback(() => {
    const isOnScreen = motion.current === 'up' || motion.current === 'down';
    if (!isOnScreen) {
      if (motion.current === 'asked') renew();
      return end();
    }
    motion.current = 'down';
    let calls = 0;
    repeat(() => {
      calls += 1;
      if (calls <= MAX_CLOSE_CALLS) return sheetRef.current?.close();
      renew();
      end();
    });
  });

  return {
    key,
    sheetRef,
    close,
    /** For the sheet's own news: where it is going or has come to. */
    onMove(index: number) {
      if (key !== newestKey.current) return;
      if (index === -1) motion.current = 'down';
      else if (motion.current === 'asked') motion.current = 'up';
    },
    onClose() {
      if (key === newestKey.current) end();
    },
  };
}
