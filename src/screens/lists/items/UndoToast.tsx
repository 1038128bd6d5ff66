import { Button, Text, View } from '@/components';

interface Props {
  /** The list's title. */
  name: string;
  onPress(): void;
}

export const UndoToast = ({ name, onPress }: Props) => (
  <>
    <View.Column flex={1} marginRight="medium">
      <Text.BodySmall textAlign="left">{`Removed from ${name}`}</Text.BodySmall>
    </View.Column>
    <Button.Unstyled eventID="list_item_undo" onPress={onPress}>
      <Text.BodySmallSemiBold fontColor="$colors-interactionPrimary">Undo</Text.BodySmallSemiBold>
    </Button.Unstyled>
  </>
);
