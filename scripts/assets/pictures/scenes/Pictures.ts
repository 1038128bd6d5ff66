import type { Picture } from '../render';

/** Pictures by resource name. */
export type Pictures = Record<string, Picture>;
