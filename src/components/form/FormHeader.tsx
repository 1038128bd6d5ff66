import { memo, type ReactNode } from 'react';
import { Text } from '@/components/text';
import type { LayoutHandler } from './types';

interface FormHeaderProps {
  children?: ReactNode;
  onLayout?: LayoutHandler;
}

/** The centred title at the top of a form. */
export const FormHeader = memo(function FormHeader({ children, onLayout }: FormHeaderProps) {
  return (
    <Text.SubHeader textAlign="center" marginBottom="large" paddingTop="medium" onLayout={onLayout}>
      {children}
    </Text.SubHeader>
  );
});
