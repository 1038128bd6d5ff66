import type { FrontTab } from './types';

export const frontTab: FrontTab = {
  isOwner: () => true,
  whenOwner: async () => undefined,
  finishFirst: (work) => work,
  start: ({ read }) => void read(),
};

export type { FrontTab } from './types';
