import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useLayoutEffect, useRef } from 'react';
import { BackHandler } from 'react-native';
import { isAndroid, isWeb } from '@/utils/platform';
import type { ViewRef } from '../view';

/** The open sheets; the keys belong to the last. */
const openSheets: (() => void)[] = [];

/** Leads the keyboard from the last control to the first one, and back. */
function keepTabInside(event: KeyboardEvent, sheet: HTMLElement) {
  const controls = [...sheet.querySelectorAll<HTMLElement>('*')].filter(
    (element) =>
      element.tabIndex >= 0 &&
      !element.matches(':disabled, [inert] *') &&
      element.checkVisibility({ visibilityProperty: true }),
  );
  const current = document.activeElement;
  const side = event.shiftKey ? Node.DOCUMENT_POSITION_PRECEDING : Node.DOCUMENT_POSITION_FOLLOWING;
  const isNext = (control: HTMLElement) => current && current.compareDocumentPosition(control) & side;
  if (sheet.contains(current) && controls.some(isNext)) return;
  event.preventDefault();
  controls.at(event.shiftKey ? -1 : 0)?.focus();
}

/**
 * An open sheet closes on Android's back button, which would else leave the screen beneath. In the browser it takes the
 * keyboard's focus, keeps it inside `frame` (or the focused element), closes on Escape and gives the focus back.
 * While another screen covers the sheet's own, such as the search for a place, both belong to that one.
 */
export function useSheetFocus(isPresented: boolean, dismiss: () => void, isAboveScreens = false) {
  const ref = useRef<ViewRef>(null);
  const frame = useRef<ViewRef>(null);
  const ownScreen = useContext(NavigationContext);
  const screen = useRef(ownScreen);
  useLayoutEffect(() => {
    screen.current = isAboveScreens ? undefined : ownScreen;
  });

  useEffect(() => {
    if (!isAndroid || !isPresented) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      if (screen.current?.isFocused() === false) return false;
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
      if (isInAlert || openSheets.at(-1) !== dismiss || screen.current?.isFocused() === false) return;
      const sheet = (frame.current ?? ref.current) as unknown as HTMLElement | null;
      if (event.key === 'Tab' && sheet) keepTabInside(event, sheet);
      if (event.key !== 'Escape') return;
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

  return { ref, frame };
}
