import { format } from 'date-fns/format';
import { StyleSheet } from 'react-native';
import { Button, Text, View } from '@/components';
import { RequestErrorBox } from '@/components/form/FormRequestError';
import { selectCampgrounds, selectLists } from '@/store/models/selectors';
import type { ClientResource } from '@/store/models/types';
import { useAppSelector } from '@/store/react';
import { getChangeRefusal } from './getChangeRefusal';
import { getPendingChangeText } from './getPendingChangeText';

export const formatLastEdited = (lastEdited: Date | string) =>
  `Last Edited ${format(new Date(lastEdited), 'M/dd/yyyy, h:mm a')}`;

interface Props {
  pendingChange: ClientResource;
  onDiscard(): void;
}

/** A write that waits for the connection, or that the server refuses. */
export function PendingChange({ pendingChange, onDiscard }: Props) {
  const refusal = useAppSelector((state) => getChangeRefusal(state, pendingChange));
  const campgrounds = useAppSelector(selectCampgrounds);
  const lists = useAppSelector(selectLists);
  const text = getPendingChangeText(pendingChange, { campgrounds, lists });
  const { lastEdited } = pendingChange;
  return (
    <>
      <View.Column paddingVertical="medium">
        {Boolean(text) && <Text.BodySemiBold textAlign="left">{text}</Text.BodySemiBold>}
        {lastEdited && (
          <Text.BodySmall textAlign="left" fontColor="$colors-baseGray">
            {formatLastEdited(lastEdited)}
          </Text.BodySmall>
        )}
        {refusal && (
          <View.Row marginTop="base" alignItems="center" justifyContent="space-between" gap="medium">
            <RequestErrorBox errors={[refusal]} containerStyle={styles.refusal} />
            <Button.Unstyled eventID="pending_change_discard" onPress={onDiscard}>
              <Text.CtaButton fontColor="$colors-interactionErrorRed">Discard</Text.CtaButton>
            </Button.Unstyled>
          </View.Row>
        )}
      </View.Column>
      <View.Divider />
    </>
  );
}

const styles = StyleSheet.create({ refusal: { flexShrink: 1, marginBottom: 0 } });
