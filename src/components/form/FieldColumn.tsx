import type { ReactNode } from 'react';
import { View } from '@/components/view';

interface Props {
  children: ReactNode;
  /** No title stands above: keeps clear of the header. */
  isFirst?: boolean;
}

/** Sets the fields of a form apart from each other and from what follows. */
export const FieldColumn = ({ children, isFirst }: Props) => (
  <View.Column gap="mediumSmall" marginTop={isFirst ? 'mediumLarge' : 'none'} marginBottom="mediumSmall">
    {children}
  </View.Column>
);
