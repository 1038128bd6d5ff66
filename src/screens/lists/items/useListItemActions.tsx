import { useMemo } from 'react';
import { deleteListItem, getWriteResult, postListItem } from '@/actions/write';
import { Button, Text, useGuardedCallback, View } from '@/components';
import { useToast } from '@/navigation/toast/ToastProvider';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { addListItemEvent } from '@/services/analytics/eventNames';
import type { JoinedListItem } from '@/store/models/selectors';
import { useAppDispatch } from '@/store/react';
import { generateClientId } from '@/utils/clientIds';
import { useList } from '../ListScreenContext';
import { useListToasts } from '../useListToasts';
import type { ListItemsAction } from './listItemsReducer';

interface Props {
  /** The list's title. */
  name: string;
  onPress(): void;
}

const UndoToast = ({ name, onPress }: Props) => (
  <>
    <View.Column flex={1} marginRight="medium">
      <Text.BodySmall textAlign="left">{`Removed from ${name}`}</Text.BodySmall>
    </View.Column>
    <Button.Unstyled eventID="list_item_undo" onPress={onPress}>
      <Text.BodySmallSemiBold fontColor="$colors-interactionPrimary">Undo</Text.BodySmallSemiBold>
    </Button.Unstyled>
  </>
);

export interface ListItemHandlers {
  onCreateListItem(action: ListItemsAction): void;
  onDeleteListItem(action: ListItemsAction): void;
  /** Of what stands at the end of the screen; notices keep clear of it. */
  footerHeight: number;
}

/** Takes a place out of the list, at once on the screen, and puts it back. */
export function useListItemActions(
  itemId: string,
  { onCreateListItem, onDeleteListItem, footerHeight }: ListItemHandlers,
) {
  const { title } = useList();
  const name = title ?? '';
  const dispatch = useAppDispatch();
  const { queueToast, clearToast } = useToast();
  const { showDone, showFailure } = useListToasts(footerHeight);

  /** The item that takes the place of this one: one, however often it is sent. */
  // biome-ignore lint/correctness/useExhaustiveDependencies: once it is there, the next needs another
  const clientId = useMemo(generateClientId, [itemId]);

  const showAgain = ({ id }: JoinedListItem, campgroundId: string, newListItemId = id) =>
    onCreateListItem({ type: 'CREATE', payload: { draftListItemId: id, newListItemId, campgroundId } });

  const addToList = useGuardedCallback(
    async (item: JoinedListItem, campgroundId: string) => {
      const { listId, note } = item;
      const result = await dispatch(
        getWriteResult(postListItem({ type: 'listItems', clientId, listId, campgroundId, note })),
      );
      if (result.status === 'failed') {
        showFailure(`This couldn’t be saved to ${name}.`);
        return;
      }
      showDone(`Saved to ${name}`);
      AnalyticsService.event(addListItemEvent, { campgroundId });
      const newId = result.status === 'stored' ? result.model?.id : result.id;
      if (newId) showAgain(item, campgroundId, newId);
    },
    [dispatch, clientId, name, showDone, showFailure, onCreateListItem],
  );

  const removeFromList = useGuardedCallback(
    async (item: JoinedListItem, campgroundId: string) => {
      let isUndone = false;
      const undo = async () => {
        if (isUndone) return;
        isUndone = true;
        // Otherwise the server would have the place twice for a moment, or refuse it.
        if (await removal) addToList(item, campgroundId);
      };
      clearToast();
      queueToast(
        {
          backgroundColor: '$colors-baseNeutral',
          bottomOffset: footerHeight,
          renderToast: () => <UndoToast name={name} onPress={undo} />,
        },
        'large',
      );
      AnalyticsService.event('list_item_remove', { campgroundId });
      onDeleteListItem({ type: 'DELETE', payload: { campgroundId } });
      const removal = dispatch(getWriteResult(deleteListItem(item.id))).then(
        ({ status }) => status !== 'failed',
      );
      if (await removal) return;
      showAgain(item, campgroundId);
      showFailure(`This couldn’t be removed from ${name}.`);
    },
    [
      dispatch,
      name,
      footerHeight,
      clearToast,
      queueToast,
      addToList,
      showFailure,
      onCreateListItem,
      onDeleteListItem,
    ],
  );
  return { addToList, removeFromList };
}
