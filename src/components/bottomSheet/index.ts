export type { BottomSheetControls, BottomSheetOptions } from './BottomSheetContext';
export { BottomSheetContext, useBottomSheet } from './BottomSheetContext';
export { BottomSheetProvider } from './BottomSheetProvider';
export { BottomSheetCardToggle, BottomSheetToggle } from './BottomSheetToggle';
export { Handle, HandleHeight } from './Handle';
export { SheetTitle } from './SheetTitle';
