import { Button, Icon, ScaledStyleSheet, Text, styles as textStyles, View } from '@/components';
import { PreviewText } from '@/components/previewText/PreviewText';
import Avatar from '@/screens/profile/avatar';

interface Props {
  note?: string | null;
  /** Of the note's writer. */
  avatarUrl?: string | null;
  allowEdit: boolean;
  onEditNote(): void;
  /** What the note belongs to: "listItems" or "waypoints", and its id. */
  subjectType: string;
  subjectId?: string;
}

/** The note below a saved place or a stop, or the way to write one. */
export function AddEditItemNote({ note, avatarUrl, allowEdit, onEditNote, subjectType, subjectId }: Props) {
  if (!note) {
    if (!allowEdit) return null;
    return (
      <Button.Unstyled eventID={`add_${subjectType}_note_${subjectId}`} onPress={onEditNote}>
        <View.Row style={styles.box} alignItems="center" gap="base">
          <Icon icon="notePin" size="medium" />
          <Text.BodySmallSemiBold>Add Note</Text.BodySmallSemiBold>
        </View.Row>
      </Button.Unstyled>
    );
  }
  return (
    <View.Column style={styles.box} gap="base">
      <View.Row alignItems="center" gap="base">
        <Avatar disabled uri={avatarUrl} size="largeSmall" />
        <Text.BodySmallSemiBold>Notes</Text.BodySmallSemiBold>
      </View.Row>
      <PreviewText
        body={note}
        expandable
        bodyStyle={textStyles.bodySmall}
        expanderTextStyle={textStyles.bodySmallSemiBold}
      />
      {allowEdit && (
        <View style={styles.edit}>
          <Icon icon="edit" size="medium" eventID={`edit_${subjectType}_note`} onPress={onEditNote} />
        </View>
      )}
    </View.Column>
  );
}

const styles = ScaledStyleSheet.create({
  box: {
    padding: '@mediumSmall',
    borderRadius: '@borderRadiusMedium',
    backgroundColor: '$colors-baseNeutral',
  },
  edit: { position: 'absolute', top: '@mediumSmall', right: '@mediumSmall' },
});
