import type { LayoutChangeEvent } from 'react-native';
import { View } from '../view';
import type { BottomSheetOptions } from './BottomSheetContext';
import { BottomSheetToggle } from './BottomSheetToggle';
import { Handle } from './Handle';
import { SheetTitle } from './SheetTitle';

interface Props {
  options?: BottomSheetOptions;
  onLayout(event: LayoutChangeEvent): void;
  dismiss(): void;
}

export function SheetHeader({ options, onLayout, dismiss }: Props) {
  const { handle, title, toggleSelector, countSelector } = options ?? {};
  return (
    <View.Column onLayout={onLayout}>
      {handle && <Handle />}
      {title ? (
        <SheetTitle
          title={title}
          onClose={dismiss}
          left={
            toggleSelector && (
              <BottomSheetToggle toggleSelector={toggleSelector} countSelector={countSelector} />
            )
          }
        />
      ) : null}
    </View.Column>
  );
}
