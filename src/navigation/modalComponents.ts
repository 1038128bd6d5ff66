import type { ComponentType } from 'react';
import { lazyScreen } from './lazyScreen';

/** The screens of the modal stack by route name. */
export const modalComponents: Record<string, ComponentType<never>> = {
  Select: lazyScreen(() => import('./select/SelectScreen'), 'SelectScreen'),
};
