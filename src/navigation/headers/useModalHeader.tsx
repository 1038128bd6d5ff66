import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { getHeaderItem } from './getHeaderItem';
import { ModalHeader } from './ModalHeader';
import { useSheetClose } from './SheetCloseContext';
import type { HeaderOptions } from './types';
import { useStableOptions } from './useStableOptions';

function getLeftItem({ leftBack, leftIcon, onLeftPress }: HeaderOptions, goBack: () => void) {
  if (leftBack) {
    const onPress = onLeftPress ?? goBack;
    return getHeaderItem({ icon: 'chevronLeft', isNativeModal: true, onPress });
  }
  return leftIcon ? getHeaderItem(leftIcon) : null;
}

function getRightItem({ rightClose, rightIcon, onRightPress }: HeaderOptions, close: () => void) {
  if (rightClose) {
    const onPress = onRightPress ?? close;
    return getHeaderItem({ icon: 'close', isNativeModal: true, onPress });
  }
  return rightIcon ? getHeaderItem({ ...rightIcon, isRight: true }) : null;
}

/** The header of a screen in the modal stack. */
export function useModalHeader(headerOptions: HeaderOptions = {}) {
  const navigation = useNavigation();
  const options = useStableOptions(headerOptions);
  const closeSheet = useSheetClose();

  useLayoutEffect(() => {
    if (options.disableHeader) return;
    const goBack = () => navigation.goBack();
    const rightOptions = closeSheet ? { ...options, onRightPress: closeSheet } : options;
    const left = getLeftItem(options, goBack);
    const right = getRightItem(rightOptions, goBack);
    navigation.setOptions({ header: () => <ModalHeader title={options.title} left={left} right={right} /> });
  }, [navigation, options, closeSheet]);
}
