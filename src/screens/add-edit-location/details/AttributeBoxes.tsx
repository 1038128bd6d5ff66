import { FormBoxedCheckboxGroup } from '@/components/form';
import type { LocationAttribute } from './locationAttributes';

/** One box for each attribute that the place can have. */
export const AttributeBoxes = ({ rows, disabled }: { rows: LocationAttribute[]; disabled?: boolean }) => (
  <FormBoxedCheckboxGroup
    disabled={disabled}
    options={rows.map(({ key, name, ...row }) => ({ name: key, label: name, ...row }))}
  />
);
