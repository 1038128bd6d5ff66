import { Icon, View } from '@/components';
import { useSheetClose } from '@/navigation/headers/SheetCloseContext';

const hitSlop = { top: 28, right: 28, bottom: 28, left: 28 };

/** In the sign-in sheet, the way out of its first screen; nothing elsewhere. */
export function SheetCloseStrip() {
  const closeSheet = useSheetClose();
  if (!closeSheet) return null;
  return (
    <View.Row justifyContent="flex-end" paddingHorizontal="medium">
      <Icon
        icon="close"
        size="mediumSmall"
        tintColor="$colors-baseBlack"
        hitSlop={hitSlop}
        eventID="close_button"
        onPress={closeSheet}
      />
    </View.Row>
  );
}
