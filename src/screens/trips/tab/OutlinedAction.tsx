import { Button, type ButtonProps, Icon, type IconKey, Text, View } from '@/components';

interface Props extends Pick<ButtonProps, 'eventID' | 'onPress'> {
  icon?: IconKey;
  label: string;
}

export const OutlinedAction = ({ icon, label, ...props }: Props) => (
  <Button.Outline fullWidth {...props}>
    <View.Row alignItems="center" gap="small">
      {icon && <Icon icon={icon} size="mediumSmall" tintColor="$colors-interactionPrimary" />}
      <Text.CtaButton fontColor="$colors-interactionPrimary">{label}</Text.CtaButton>
    </View.Row>
  </Button.Outline>
);
