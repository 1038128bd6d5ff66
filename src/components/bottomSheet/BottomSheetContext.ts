import { createContext, type ReactNode, useContext } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import type { RootState } from '@/store/types';

export interface BottomSheetOptions {
  /** Draws the body, with its last measured height and the layout handler that measures it. */
  content(contentHeight: number, onContentLayout: (event: LayoutChangeEvent) => void): ReactNode;
  /** The body brings its own scroll view and attaches `onContentLayout` itself. */
  contentContainsScrollView?: boolean;
  handle?: boolean;
  backdrop?: boolean;
  /** Called each time the sheet has come to its open position. */
  onShow?(): void;
  title?: string;
  toggleSelector?(state: RootState): boolean | undefined;
  countSelector?(state: RootState): number | undefined;
}

export interface BottomSheetControls {
  show(options: BottomSheetOptions): void;
  dismiss(): void;
  isPresented: boolean;
}

export const BottomSheetContext = createContext<BottomSheetControls>({
  show() {},
  dismiss() {},
  isPresented: false,
});

/** The sheet of the nearest provider. */
export const useBottomSheet = () => useContext(BottomSheetContext);
