import { clearModelsPendingSave } from '@/actions/write/clearModelsPendingSave';
import { ScrollView, Text, View } from '@/components';
import { useAnimatedHeader } from '@/navigation/headers';
import { selectModelsPendingSave } from '@/store/models/modelsSelectors';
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

  const manage = () =>
    openSheet({
      options: [['Discard All Changes', () => dispatch(clearModelsPendingSave())]],
      destructiveButtonIndex: 0,
    });
  const [onScroll] = useAnimatedHeader({
    title: 'Pending Changes',
    leftBack: true,
    rightIcon: { icon: 'more', onPress: manage },
  });

  return (
    <ScrollView isAnimated onScroll={onScroll} topInset="header" bottomInset="bottom">
      <View.Column margin="mediumLarge">
        {isOfflineMode && <OfflineNote />}
        <Text.TitleXSmallSans textAlign="left">
          {`${count} pending ${count === 1 ? 'change' : 'changes'}`}
        </Text.TitleXSmallSans>
        {pendingChanges.map((pendingChange) => (
          <PendingChange key={`${pendingChange.type}-${pendingChange.id}`} pendingChange={pendingChange} />
        ))}
      </View.Column>
    </ScrollView>
  );
}
