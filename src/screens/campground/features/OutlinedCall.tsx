import type { ReactNode } from 'react';
import { Button, type ButtonProps, Icon, type IconKey, ScaledStyleSheet, Text, View } from '@/components';

interface Props extends Pick<ButtonProps, 'eventID' | 'eventData' | 'onPress'> {
  icon: IconKey;
  label: string;
  children?: ReactNode;
}

/** A call to action as wide as the page, less urgent than the filled ones. */
export const OutlinedCall = ({ icon, label, children, ...props }: Props) => (
  <Button.Outline fullWidth style={styles.button} {...props}>
    <View.Row alignItems="center" gap="base">
      <Icon icon={icon} tintColor="$colors-interactionPrimary" />
      <Text.CtaButton fontColor="$colors-interactionPrimary">{label}</Text.CtaButton>
    </View.Row>
    {children}
  </Button.Outline>
);

const styles = ScaledStyleSheet.create({ button: { backgroundColor: '$colors-baseWhite' } });
