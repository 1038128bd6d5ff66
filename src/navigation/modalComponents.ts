import type { ComponentType } from 'react';

/** The screens of the modal stack by route name. */
export const modalComponents: Record<string, ComponentType<never>> = {};
