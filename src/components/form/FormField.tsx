/*
 * Binds a field described as data to the form and picks what to draw for it. An override from
 * FormFieldContext goes first, then the widget for the field's type, which may come from the
 * form's own fieldTypes.
 */
import { memo, useContext, useEffect } from 'react';
import { View } from '@/components/view';
import type { FormFieldConfig } from './FormFieldConfig';
import { FormFieldContext } from './FormFieldContext';
import { FormScopeContext } from './formStore';
import { renderWidget } from './renderWidget';
import { useForm } from './useForm';

export interface FormFieldProps {
  field: FormFieldConfig;
  /** Sets the widget in from the sides. */
  addGutters?: boolean;
  removeBottomMargin?: boolean;
}

/** Draws a field described as data. */
export const FormField = memo(function FormField({ field, addGutters, removeBottomMargin }: FormFieldProps) {
  const { value, setValue, error } = useForm(field.name);
  const override = useContext(FormFieldContext);
  const fieldTypes = useContext(FormScopeContext)?.fieldTypes;

  // biome-ignore lint/correctness/useExhaustiveDependencies: only when the field first shows
  useEffect(() => {
    // Only undefined counts as missing, so a stored null, 0, false or empty text is kept.
    if (value === undefined && field.default !== undefined) setValue(field.default);
  }, []);

  // A custom result is returned as it is, without gutters.
  const custom = override(field, error);
  if (custom) return custom;
  const widget = renderWidget(field, removeBottomMargin, fieldTypes);
  // Without a widget there is no column either, so no empty box remains.
  if (!widget || !addGutters) return widget;
  return <View.Column marginHorizontal="mediumLarge">{widget}</View.Column>;
});
