import type { ReactElement } from 'react';
import { Text, type TypographyName, styles as typography } from '@/components/text';
import { View } from '@/components/view';
import { startCase } from '@/utils/words';
import type { FormFieldConfig } from './FormFieldConfig';
import { Checkbox } from './fields/Checkbox';
import { FormBoxedCheckbox } from './fields/FormBoxedCheckbox';
import { FormCheckbox } from './fields/FormCheckbox';
import { FormDateTimeRangePicker } from './fields/FormDateTimeRangePicker';
import { FormDriveTimeSlider } from './fields/FormDriveTimeSlider';
import { FormInput } from './fields/FormInput';
import { FormMultiSelect } from './fields/FormMultiSelect';
import { FormQuestions } from './fields/FormQuestions';
import { FormRadioButtonGroup } from './fields/FormRadioButtonGroup';
import { FormRangedSlider } from './fields/FormRangedSlider';
import { FormSelect } from './fields/FormSelect';
import { FormSlider } from './fields/FormSlider';
import { FormSwitch } from './fields/FormSwitch';
import { Stepper } from './fields/Stepper';

type Widget = (field: FormFieldConfig, removeBottomMargin?: boolean) => ReactElement | null;

const getInputProps = ({ name, label, placeholder }: FormFieldConfig) => ({ id: name, label, placeholder });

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

const widgets: Record<string, Widget> = {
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
  driveTime: ({ name, label, options, value }) =>
    Array.isArray(options) && options.length ? (
      <FormDriveTimeSlider id={name} label={label} options={options} initialValue={value} />
    ) : null,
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
  questions: ({ label, options, countField }) => (
    <FormQuestions label={label} options={options} countField={countField} />
  ),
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

/** The widget of the field's type; nothing for a type that has none. */
export const renderWidget: Widget = (field, removeBottomMargin) =>
  Object.hasOwn(widgets, field.type) ? widgets[field.type](field, removeBottomMargin) : null;
