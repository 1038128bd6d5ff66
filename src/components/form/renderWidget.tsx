/*
 * Turns a field described as data into the component that edits or shows it. A table maps each
 * field type to a function that picks the props its component needs, with small helpers for the
 * types that share them. The lookup at the end tries the form's own table first and then this one,
 * and calls the function it finds with the field and the margin flag.
 */
import { Text, type TypographyName, styles as typography } from '@/components/text';
import { View } from '@/components/view';
import { startCase } from '@/utils/words';
import type { FieldTypes, Widget } from './FieldTypes';
import type { FormFieldConfig } from './FormFieldConfig';
import { Checkbox } from './fields/Checkbox';
import { FormBoxedCheckbox } from './fields/FormBoxedCheckbox';
import { FormCheckbox } from './fields/FormCheckbox';
import { FormDateTimeRangePicker } from './fields/FormDateTimeRangePicker';
import { FormInput } from './fields/FormInput';
import { FormMultiSelect } from './fields/FormMultiSelect';
import { FormRadioButtonGroup } from './fields/FormRadioButtonGroup';
import { FormRangedSlider } from './fields/FormRangedSlider';
import { FormSelect } from './fields/FormSelect';
import { FormSlider } from './fields/FormSlider';
import { FormSwitch } from './fields/FormSwitch';
import { Stepper } from './fields/Stepper';

const getInputProps = ({ name, label, placeholder }: FormFieldConfig) => ({ id: name, label, placeholder });

/**
 * The starting value is handed over as text, so 0 becomes "0" and false becomes "false"; null and
 * undefined both mean that there is no choice yet.
 */
const getRadioProps = ({ name, label, options, showBorder, addedOptions, value }: FormFieldConfig) => ({
  id: name,
  label,
  options,
  boxed: showBorder,
  addedOptions,
  initialValue: value === undefined || value === null ? undefined : String(value),
});

const getMultiSelectProps = ({ name, label, options, collapseAfter }: FormFieldConfig) => ({
  id: name,
  inputLabel: label,
  options,
  collapseAfter,
});

const numericInput: Widget = (field) => <FormInput {...getInputProps(field)} keyboardType="numeric" />;
const input: Widget = (field) => <FormInput {...getInputProps(field)} />;

/**
 * Each function gets the margin flag as its second argument, but here just the two multi-select
 * types pass it on.
 */
const widgets: FieldTypes = {
  switch: ({ name, label }) => <FormSwitch id={name} label={label} />,
  phone: numericInput,
  numeric: numericInput,
  email: input,
  string: input,
  text: (field) => <FormInput {...getInputProps(field)} multiline />,
  checkbox: ({ name, label }) => (
    <FormCheckbox.LeftAligned id={name}>
      <View.Column marginRight="base">
        <Checkbox.CheckboxIcon />
      </View.Column>
      <View.Column flex={1}>
        <Checkbox.Label label={label} />
      </View.Column>
    </FormCheckbox.LeftAligned>
  ),
  radio: (field) => <FormRadioButtonGroup.FlexStart {...getRadioProps(field)} />,
  radioSpaceBetween: (field) => <FormRadioButtonGroup.SpaceBetween {...getRadioProps(field)} />,
  multiSelect: (field, removeBottomMargin) => (
    <FormMultiSelect {...getMultiSelectProps(field)} removeBottomMargin={removeBottomMargin} />
  ),
  multiSelectTernary: (field, removeBottomMargin) => (
    <FormMultiSelect
      {...getMultiSelectProps(field)}
      removeBottomMargin={removeBottomMargin}
      isTernaryControl
    />
  ),
  // The limits come from the field's own numericality constraint, so the stepper and the check
  // share one pair of numbers. Without that constraint both are undefined.
  stepper: ({ name, label, description, constraints }) => (
    <Stepper
      id={name}
      label={label}
      min={constraints?.numericality?.greaterThanOrEqualTo}
      max={constraints?.numericality?.lessThanOrEqualTo}
      eventID={name}
      description={description}
    />
  ),
  // A select without options draws nothing, while an empty list still draws the component. A
  // missing label leaves the header to a title made from the field's name.
  select: ({ name, label, placeholder, options }) =>
    options ? (
      <FormSelect
        id={name}
        label={label}
        placeholder={placeholder}
        options={options}
        headerTitle={label ?? startCase(name)}
        eventID={`form_select_${name}`}
      />
    ) : null,
  slider: ({ name, min, max, step, initValue, label }) => (
    <FormSlider id={name} min={min} max={max} step={step} initValue={initValue} label={label} />
  ),
  // One slider writes two fields: the low end under the field's name and the high end under
  // highName. The defaulted and renamed props are taken out first; the others are read from the
  // rest.
  rangedSlider: ({ name, highName = '', inactiveName, initHighValue, ...field }) => (
    <FormRangedSlider
      id={name}
      highId={highName}
      highLabel={field.highLabel}
      inactiveId={inactiveName}
      label={field.label}
      min={field.min}
      max={field.max}
      step={field.step}
      initValue={field.initValue}
      initValueHigh={initHighValue}
      prefix={field.prefix}
    />
  ),
  boxedSelect: ({ name, label = '', description, icon }) => (
    <FormBoxedCheckbox id={name} label={label} subLabel={description} icon={icon} compact />
  ),
  dateTimeRange: ({ startId = '', startLabel, endId = '', endLabel, pickerType }) => (
    <FormDateTimeRangePicker
      startId={startId}
      startLabel={startLabel}
      endId={endId}
      endLabel={endLabel}
      pickerType={pickerType}
    />
  ),
  // Shows text and has no id, so it is bound to no value. A textStyle is the name of an entry in
  // the typography styles, not a style object.
  message: ({ description, marginVertical = 'mediumLarge', textStyle, color }) => (
    <Text.Body
      marginVertical={marginVertical}
      style={textStyle && typography[textStyle as TypographyName]}
      fontColor={color}
    >
      {description}
    </Text.Body>
  ),
};

/** The widget of the field's type, from the form's own types or those of every form; nothing for a type of neither. */
export function renderWidget(
  field: FormFieldConfig,
  removeBottomMargin?: boolean,
  fieldTypes: FieldTypes = {},
) {
  // Own keys alone count, so a type called "constructor" does not find what objects inherit. Since
  // the form's table is searched first, an entry there replaces the common widget of the same
  // type.
  const types = [fieldTypes, widgets].find((known) => Object.hasOwn(known, field.type));
  return types ? types[field.type](field, removeBottomMargin) : null;
}
