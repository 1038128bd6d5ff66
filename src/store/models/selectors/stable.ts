import { shallowEqual } from 'react-redux';
import { createSelectorCreator, weakMapMemoize } from 'reselect';

/** A selector of a list or map that keeps its last result when the new one holds the very same entries. */
export const createListSelector = createSelectorCreator({
  memoize: weakMapMemoize,
  memoizeOptions: { resultEqualityCheck: shallowEqual },
});

/** What every list selector gives when it finds nothing, so that an empty result keeps one identity. */
export const EMPTY_LIST: never[] = Object.freeze([]) as never;
