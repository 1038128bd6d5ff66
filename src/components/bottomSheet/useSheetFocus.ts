import { useEffect, useRef } from 'react';
import { BackHandler } from 'react-native';
import { isAndroid, isWeb } from '@/utils/platform';
import type { ViewRef } from '../view';

/** The open sheets; the keys belong to the last. */
const openSheets: (() => void)[] = [];

/**
 * An open sheet closes on Android's back button, which would else leave the screen beneath. In the browser it takes the
 * keyboard's focus, closes on Escape and gives the focus back.
 */
export function useSheetFocus(isPresented: boolean, dismiss: () => void) {
  const ref = useRef<ViewRef>(null);

  useEffect(() => {
    if (!isAndroid || !isPresented) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      dismiss();
      return true;
    });
    return () => subscription.remove();
  }, [isPresented, dismiss]);

  useEffect(() => {
    if (!isWeb || !isPresented) return;
    const previous = document.activeElement as HTMLElement | null;
    (ref.current as unknown as HTMLElement | null)?.focus({ preventScroll: true });

    const onKeyDown = (event: KeyboardEvent) => {
      const isInAlert = event.target instanceof Element && event.target.closest('dialog');
      if (event.key !== 'Escape' || isInAlert || openSheets.at(-1) !== dismiss) return;
      event.preventDefault();
      event.stopImmediatePropagation();
      dismiss();
    };
    // The sheet's container hides what lies below the window, yet browsers scroll it to reach a control there.
    const onScroll = ({ target }: Event) => {
      const content = ref.current as unknown as HTMLElement | null;
      const isAround = target instanceof HTMLElement && content !== null && target.contains(content);
      if (isAround && getComputedStyle(target).overflowY === 'hidden') target.scrollTop = 0;
    };
    openSheets.push(dismiss);
    // Text fields keep their keys to themselves, so the sheet hears them first.
    document.addEventListener('keydown', onKeyDown, true);
    document.addEventListener('scroll', onScroll, true);
    return () => {
      document.removeEventListener('scroll', onScroll, true);
      document.removeEventListener('keydown', onKeyDown, true);
      openSheets.splice(openSheets.indexOf(dismiss), 1);
      if (previous?.isConnected) previous.focus({ preventScroll: true });
    };
  }, [isPresented, dismiss]);

  return ref;
}
