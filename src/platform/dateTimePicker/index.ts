import type { ComponentType } from 'react';
import type { PlatformDateTimePickerProps } from './types';

/** Browsers have no picker that is drawn in place. */
export const PlatformDateTimePicker: ComponentType<PlatformDateTimePickerProps> | undefined = undefined;

export type { PlatformDateTimePickerProps } from './types';
