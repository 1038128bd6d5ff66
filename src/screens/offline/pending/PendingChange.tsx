import { format } from 'date-fns/format';
import { Text, View } from '@/components';
import { selectCampgrounds, selectLists } from '@/store/models/selectors';
import type { ClientResource } from '@/store/models/types';
import { useAppSelector } from '@/store/react';
import { getPendingChangeText } from './getPendingChangeText';

export const formatLastEdited = (lastEdited: Date | string) =>
  `Last Edited ${format(new Date(lastEdited), 'M/dd/yyyy, h:mm a')}`;

/** A write that waits for the connection. */
export function PendingChange({ pendingChange }: { pendingChange: ClientResource }) {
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
      </View.Column>
      <View.Divider />
    </>
  );
}
