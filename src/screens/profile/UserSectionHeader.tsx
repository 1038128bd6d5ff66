import { Button, Icon, type IconKey, Text, View, type ViewProps } from '@/components';
import { OrvoPill } from './avatar/OrvoPill';

interface Props {
  heading: string;
  /** Shown as a button at the right when it has an `action`. */
  actionText?: string;
  action?(): unknown;
  /** Marks what membership brings. */
  includeOrvoPill?: boolean;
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
    columnGap={rightIcon || actionText ? 'base' : 'medium'}
    {...containerProps}
  >
    <View.Row flex alignItems="center" columnGap="small">
      {includeOrvoPill && <OrvoPill type="lightPill" />}
      <View.Column flexShrink>
        <Text.Title textAlign="left">{heading}</Text.Title>
      </View.Column>
    </View.Row>
    {action && actionText && (
      <Button.Unstyled eventID={`profile_${actionText}`} onPress={action}>
        <Text.CtaAction fontColor="$colors-interactionPrimary">{actionText}</Text.CtaAction>
      </Button.Unstyled>
    )}
    {rightIcon && <Icon icon={rightIcon} size={14} tintColor="$colors-baseBrown" />}
  </View.Row>
);
