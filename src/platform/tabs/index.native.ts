import type { Tabs } from './types';

/** A phone's app is alone. */
export const tabs: Tabs = {
  alone: (_name, work) => work(),
  unlessElsewhere: (_name, work) => work(),
  free: () => undefined,
  waitFor: (answer) => answer,
  start: () => undefined,
};

export type { Tabs } from './types';
