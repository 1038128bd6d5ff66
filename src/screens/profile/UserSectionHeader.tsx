import { Button, Icon, type IconKey, Image, Text, View, type ViewProps } from '@/components';

interface Props {
  heading: string;
  /** Shown as a button at the right when it has an `action`. */
  actionText?: string;
  action?(): unknown;
  includeOrvoPill?: boolean;
  /** Only to look at. */
  rightIcon?: IconKey;
  containerProps?: ViewProps;
}

/** The title row of a section on profile and hub pages. */
export const UserSectionHeader = ({
  heading,
  actionText,
  action,
  includeOrvoPill,
  rightIcon,
  containerProps,
}: Props) => (
  <View.Row
    alignItems="center"
    justifyContent="space-between"
    marginVertical="medium"
    gap={rightIcon || actionText ? 'base' : 'medium'}
    {...containerProps}
  >
    <View.Row flex alignItems="center" gap="small">
      {includeOrvoPill && (
        <Image uri="orvo_pill" width={35} height={20} scaleVertically resizeMode="contain" />
      )}
      <Text.Title textAlign="left" flexShrink accessibilityRole="header">
        {heading}
      </Text.Title>
    </View.Row>
    {action && actionText && (
      <Button.Unstyled eventID={`profile_${actionText}`} onPress={action}>
        <Text.CtaAction fontColor="$colors-interactionPrimary">{actionText}</Text.CtaAction>
      </Button.Unstyled>
    )}
    {rightIcon && <Icon icon={rightIcon} size={14} tintColor="$colors-baseBrown" />}
  </View.Row>
);
