import { Button, Text, View } from '@/components';

interface Props {
  heading: string;
  /** Shown as a button at the right when it has an `action`. */
  actionText?: string;
  action?(): unknown;
}

/** The title row of a section on profile and hub pages. */
export const UserSectionHeader = ({ heading, actionText, action }: Props) => (
  <View.Row alignItems="center" justifyContent="space-between" marginVertical="medium">
    <View.Column flex>
      <Text.Title textAlign="left">{heading}</Text.Title>
    </View.Column>
    {action && actionText && (
      <Button.Unstyled eventID={`profile_${actionText}`} onPress={action}>
        <Text.CtaAction fontColor="$colors-interactionPrimary">{actionText}</Text.CtaAction>
      </Button.Unstyled>
    )}
  </View.Row>
);
