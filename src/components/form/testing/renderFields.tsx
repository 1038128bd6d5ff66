/*
 * Renders a form from field descriptions for a test and hands back the store, the live form
 * context and a setter.
 */
import { act } from '@testing-library/react';
import { useContext } from 'react';
import { renderKit } from '@/components/testing/renderKit';
import type { FieldTypes } from '../FieldTypes';
import { Form } from '../Form';
import { FormContext } from '../FormContext';
import type { FormFieldConfig } from '../FormFieldConfig';
import { FormGroup } from '../FormGroup';
import type { FormContextValue, FormValues } from '../types';

/**
 * Copies the context into the one object the test holds at each render. Read form.values afresh
 * after a change, since a destructured copy stays old.
 */
function Spy({ form }: { form: FormContextValue }) {
  Object.assign(form, useContext(FormContext));
  return null;
}

/** A form of fields described as data; `form.values` are its values of the moment. */
export function renderFields(
  fields: FormFieldConfig[],
  initialValues: FormValues = {},
  fieldTypes?: FieldTypes,
) {
  const form = {} as FormContextValue;
  const { store } = renderKit(
    <Form initialValues={initialValues} fieldTypes={fieldTypes}>
      <FormGroup field={{ name: 'root', type: 'group', children: fields }} />
      <Spy form={form} />
    </Form>,
  );
  // Wrapped in act so that the resulting renders are done before the test goes on.
  const setValues = (values: FormValues) => act(() => form.setValues(values));
  return { store, form, setValues };
}
