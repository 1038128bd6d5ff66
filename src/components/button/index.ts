/*
 * Attaches the styled variants to the plain button, so callers write `Button.Primary` or use
 * `Button` by itself.
 */
import { BaseButton } from './Button';
import { Auth, Close, Outline, Primary, Unstyled } from './variants';

export type { ActionButtonProps } from './ActionButton';
export { ActionButton } from './ActionButton';
export type { ButtonProps } from './Button';

export const Button = Object.assign(BaseButton, { Primary, Outline, Unstyled, Auth, Close });
