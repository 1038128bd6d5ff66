import isEqual from 'lodash/isEqual';
import { useEffect, useRef } from 'react';

/** Calls back when what a section displays has changed, not for other changes of the form. */
export function useOnFormChange(displayValues: unknown[], callback: () => void) {
  const kept = useRef(displayValues);
  useEffect(() => {
    if (isEqual(kept.current, displayValues)) return;
    kept.current = displayValues;
    callback();
  });
}
