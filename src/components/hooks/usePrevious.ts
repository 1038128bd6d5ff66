import isEqual from 'lodash/isEqual';
import { useEffect, useRef } from 'react';

/** The value of the previous rendering; on the first one the value itself. */
export function usePrevious<T>(value: T): T {
  const ref = useRef(value);
  useEffect(() => {
    ref.current = value;
  }, [value]);
  return ref.current;
}

/** True when the value differs from the previous rendering's; objects are compared by content. */
export function useHasChanged(value: unknown): boolean {
  const previous = usePrevious(value);
  const areObjects = typeof value === 'object' && typeof previous === 'object';
  return areObjects ? !isEqual(value, previous) : !Object.is(value, previous);
}
