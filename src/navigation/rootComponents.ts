import type { ComponentType } from 'react';
import { Native } from './Native';
import { AppBottomTabs } from './tabs/AppBottomTabs';

/** The screens of the root stack by route name. */
export const rootComponents: Record<string, ComponentType<never>> = {
  Root: AppBottomTabs,
  NativeStack: Native,
};
