import type { ReactElement } from 'react';
import type { FormFieldConfig } from './FormFieldConfig';

/** Draws a field described as data. */
export type Widget = (field: FormFieldConfig, removeBottomMargin?: boolean) => ReactElement | null;

/** Widgets by the type of field that they draw. A feature hands its own to the forms that hold them. */
export type FieldTypes = Record<string, Widget>;
