import { type RefObject, useEffect } from 'react';
import { isWeb } from '@/utils/platform';
import { useLatestCallback } from './useLatestCallback';

const STOPS = 'input, textarea, select, a[href], [tabindex="0"]';

/**
 * In the browser the Tab key stays inside a dialog, Escape leaves it, and the focus returns to where it was.
 * `shown` is what the dialog shows, or nothing while it is closed.
 */
export function useKeyboardTrap(ref: RefObject<unknown>, shown: unknown, onEscape: () => void) {
  const escape = useLatestCallback(onEscape);

  useEffect(() => {
    const dialog = ref.current as HTMLElement | null;
    if (!isWeb || !shown || !dialog) return;
    const previous = document.activeElement as HTMLElement | null;
    dialog.focus({ preventScroll: true });

    const onKeyDown = (event: KeyboardEvent) => {
      if (event.key === 'Escape') escape();
      else if (event.key === 'Tab') {
        const stops = [...dialog.querySelectorAll<HTMLElement>(STOPS)];
        const current = stops.indexOf(document.activeElement as HTMLElement);
        const next = event.shiftKey ? Math.max(current, 0) - 1 : current + 1;
        stops.at(next % stops.length)?.focus();
      } else return;
      // The window hears it before a sheet below, which would take the key for its own.
      event.preventDefault();
      event.stopImmediatePropagation();
    };
    window.addEventListener('keydown', onKeyDown, true);
    return () => {
      window.removeEventListener('keydown', onKeyDown, true);
      if (previous?.isConnected) previous.focus({ preventScroll: true });
    };
  }, [ref, shown, escape]);
}
