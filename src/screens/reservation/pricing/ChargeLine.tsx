/*
 * Draws one row of a price list, with the label and any extra content on the left and the amount
 * on the right.
 */
import type { ReactNode } from 'react';
import { Text, View } from '@/components';

interface ChargeLineProps {
  label?: string | null;
  amount?: string | null;
  /** The line of the total is larger. */
  isTotal?: boolean;
  /** Right after the label. */
  children?: ReactNode;
}

export function ChargeLine({ label, amount, isTotal, children }: ChargeLineProps) {
  // Label and amount share this component, so both grow together for the total.
  const Line = isTotal ? Text.Body : Text.BodySmall;
  return (
    <View.Row
      backgroundColor="$colors-baseWhite"
      padding="small"
      justifyContent="space-between"
      alignItems="center"
    >
      <View.Row flexShrink alignItems="center" marginRight="base">
        <Line flexShrink>{label}</Line>
        {children}
      </View.Row>
      <Line>{amount}</Line>
    </View.Row>
  );
}
