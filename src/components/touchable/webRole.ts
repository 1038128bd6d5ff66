import type { Ref } from 'react';
import { isWeb } from '@/utils/platform';

/**
 * Gives a pressable element its role in the browser. Passed as a property, the role "button" would draw a real
 * <button>, which must not hold another one, and our cards hold hearts and menus.
 */
export function markAsButton(element: unknown) {
  if (isWeb && element instanceof HTMLElement && !element.hasAttribute('role')) {
    element.setAttribute('role', 'button');
  }
}

export function assignRef<T>(ref: Ref<T> | undefined, value: T | null) {
  if (typeof ref === 'function') ref(value);
  else if (ref) ref.current = value;
}
