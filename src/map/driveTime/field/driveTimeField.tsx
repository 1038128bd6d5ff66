import type { FieldTypes } from '@/components/form/FieldTypes';
import { FormDriveTimeSlider } from './FormDriveTimeSlider';

/** For forms that ask how far the user would drive. */
export const driveTimeField: FieldTypes = {
  driveTime: ({ name, label, options, value }) =>
    Array.isArray(options) && options.length ? (
      <FormDriveTimeSlider id={name} label={label} options={options} initialValue={value} />
    ) : null,
};
