import type { ReactNode } from 'react';
import { View } from '@/components';
import { Checkbox } from '@/components/form/fields/Checkbox';

/** The content of a checkbox without a box: the check mark, then its label. */
export const CheckboxRow = ({ children }: { children: ReactNode }) => (
  <View.Row alignItems="center" gap="base">
    <Checkbox.CheckboxIcon />
    {children}
  </View.Row>
);
