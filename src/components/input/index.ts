import { BaseInput as Input } from './BaseInput';
import { BoxedInput } from './BoxedInput';

export type { BaseInputProps } from './BaseInput';
export type { BoxedInputProps } from './BoxedInput';
export { BoxedInput };

export const BaseInput = Object.assign(Input, { Boxed: BoxedInput });
