import type { ReactNode } from 'react';
import { type ColorToken, readableColumn, View } from '@/components';

interface Props {
  color?: ColorToken;
  children: ReactNode;
}

/** A strip of the page in one colour, with its content centred in a readable column. */
export const Band = ({ color = '$colors-baseWhite', children }: Props) => (
  <View.Column backgroundColor={color} paddingHorizontal="mediumLarge" paddingVertical="large">
    <View.Column alignItems="center" gap="medium" style={readableColumn}>
      {children}
    </View.Column>
  </View.Column>
);
