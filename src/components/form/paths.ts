import clone from 'lodash/clone';
import get from 'lodash/get';
import setWith from 'lodash/setWith';
import type { FormValues } from './types';

/** The value at a dotted path; a key that equals the whole path comes first. */
export const getPath = (record: FormValues | undefined, path: string): unknown => get(record, path);

/** A copy with the value written at the path; records on the way are copied or created. */
export const setPath = (record: FormValues, path: string, value: unknown): FormValues =>
  setWith({ ...record }, path, value, (branch) =>
    branch !== null && typeof branch === 'object' ? clone(branch) : {},
  );
