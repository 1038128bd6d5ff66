import type { BottomSheetModal, BottomSheetModalProps } from '@gorhom/bottom-sheet';
import { createRef, type Ref } from 'react';
import { renderKit } from '../testing/renderKit';
import { ModalSheet } from './ModalSheet';

const mockDismiss = jest.fn();
let mockPosition: BottomSheetModalProps['animatedIndex'];

jest.mock('@gorhom/bottom-sheet', () => ({
  BottomSheetModalProvider: ({ children }: { children: unknown }) => children,
  BottomSheetModal({ ref, animatedIndex }: BottomSheetModalProps & { ref: Ref<unknown> }) {
    mockPosition = animatedIndex;
    jest
      .requireActual<typeof import('react')>('react')
      .useImperativeHandle(ref, () => ({ dismiss: mockDismiss }));
    return null;
  },
}));
jest.mock('@gorhom/portal', () => ({ Portal: ({ children }: { children: unknown }) => children }));

test.each([
  ['shows no movement yet is taken away at once', -1, 2],
  ['is rising goes down', -0.5, 1],
  ['is up goes down', 0, 1],
])('a closed sheet that %s', (_, position, calls) => {
  mockDismiss.mockClear();
  const sheet = createRef<BottomSheetModal>();
  renderKit(<ModalSheet ref={sheet}>{null}</ModalSheet>);
  if (mockPosition) mockPosition.value = position;
  sheet.current?.dismiss();
  expect(mockDismiss).toHaveBeenCalledTimes(calls);
});
