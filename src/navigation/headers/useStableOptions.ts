import isEqualWith from 'lodash/isEqualWith';
import isPlainObject from 'lodash/isPlainObject';
import mapValues from 'lodash/mapValues';
import { useLayoutEffect, useMemo, useRef } from 'react';

type Callback = (...args: unknown[]) => unknown;

const looksSame = (a: object, b: object) =>
  isEqualWith(a, b, (x, y) => (typeof x === 'function' && typeof y === 'function' ? true : undefined));

/**
 * Screens write their options anew at each rendering. This gives the same record for as long as only the functions
 * in it are new, and its functions always call the newest ones.
 */
export function useStableOptions<T extends object>(options: T): T {
  const latest = useRef(options);
  const shape = useRef(options);
  if (!looksSame(shape.current, options)) shape.current = options;
  const stableShape = shape.current;
  useLayoutEffect(() => {
    latest.current = options;
  });

  return useMemo(() => {
    const forward = (record: object, newest: () => object | undefined): object =>
      mapValues(record, (value: unknown, key) => {
        const read = () => newest()?.[key as never] as unknown;
        if (typeof value === 'function')
          return (...args: unknown[]) => (read() as Callback | undefined)?.(...args);
        return isPlainObject(value) ? forward(value as object, () => read() as object | undefined) : value;
      });
    return forward(stableShape, () => latest.current) as T;
  }, [stableShape]);
}
