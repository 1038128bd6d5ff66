import { clearModelsPendingSave } from '@/actions/write/clearModelsPendingSave';
import { ScrollView, Text, View } from '@/components';
import { useAnimatedHeader } from '@/navigation/headers';
import { showPrompt } from '@/navigation/prompt/promptSlice';
import { selectModelsPendingSave } from '@/store/models/modelsSelectors';
import type { ClientResource } from '@/store/models/types';
import { selectIsOfflineMode } from '@/store/network/networkSelectors';
import { useAppDispatch, useAppSelector } from '@/store/react';
import { useOptionSheet } from '../useOptionSheet';
import { PendingChange } from './PendingChange';

const OfflineNote = () => (
  <View.Column marginBottom="mediumLarge">
    <Text.Title textAlign="left">You're offline.</Text.Title>
    <Text.Body textAlign="left">Pending changes will sync when you reconnect.</Text.Body>
  </View.Column>
);

/** Everything that waits to be sent. */
export function PendingChangesScreen() {
  const dispatch = useAppDispatch();
  const openSheet = useOptionSheet();
  const pendingChanges = useAppSelector(selectModelsPendingSave);
  const isOfflineMode = useAppSelector(selectIsOfflineMode);
  const count = pendingChanges.length;

  const discard = (title: string, changes?: ClientResource[]) =>
    dispatch(
      showPrompt({
        title,
        description: 'What you wrote offline will be deleted for good. Are you sure?',
        leftButtonConfig: { label: 'Cancel' },
        rightButtonConfig: {
          label: 'Discard',
          fontColor: '$colors-interactionErrorRed',
          action: () => dispatch(clearModelsPendingSave(changes)),
        },
      }),
    );
  const discardAll = () => discard('Discard All Changes');
  const manage = () =>
    openSheet({ options: [['Discard All Changes', discardAll]], destructiveButtonIndex: 0 });
  const [onScroll] = useAnimatedHeader({
    title: 'Pending Changes',
    leftBack: true,
    rightIcon: count > 0 ? { icon: 'more', onPress: manage } : undefined,
  });

  return (
    <ScrollView isAnimated onScroll={onScroll} topInset="header" bottomInset="bottom">
      <View.Column margin="mediumLarge">
        {isOfflineMode && count > 0 && <OfflineNote />}
        <Text.TitleXSmallSans textAlign="left">
          {count > 0 ? `${count} pending ${count === 1 ? 'change' : 'changes'}` : 'Everything is saved.'}
        </Text.TitleXSmallSans>
        {pendingChanges.map((pendingChange) => (
          <PendingChange
            key={`${pendingChange.type}-${pendingChange.id}`}
            pendingChange={pendingChange}
            onDiscard={() => discard('Discard This Change', [pendingChange])}
          />
        ))}
      </View.Column>
    </ScrollView>
  );
}
