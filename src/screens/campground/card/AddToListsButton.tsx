import { ActionButton, type SpacingName } from '@/components';
import { useAddToList } from '@/screens/lists/useAddToList';

interface Props {
  campgroundId?: string;
  size?: SpacingName;
}

export function AddToListsButton({ campgroundId, size = 'largeSmall' }: Props) {
  const { isInLists, addToList, tintColor, label } = useAddToList(campgroundId);
  return (
    <ActionButton
      id="saveToList"
      eventID="list_add_open"
      icon={isInLists ? 'heart' : 'heartActive'}
      tintColor={tintColor}
      size={size}
      accessibilityLabel={label}
      onPress={addToList}
    />
  );
}
