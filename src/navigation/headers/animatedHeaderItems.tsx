import type { SharedValue } from 'react-native-reanimated';
import { standardsParser } from '@/components/theme';
import { getHeaderItem } from './getHeaderItem';
import type { getHeaderFades } from './headerFade';
import { TwoLayerButton } from './TwoLayerButton';
import { type HeaderOptions, HeaderTypes, isFormType } from './types';

interface ItemContext {
  options: HeaderOptions;
  goBack(): void;
  /** Set inside the sign-in sheet. */
  closeSheet?(): void;
  y: SharedValue<number>;
  fades: ReturnType<typeof getHeaderFades>;
}

export function getLeftItem({ options, goBack, closeSheet, y, fades }: ItemContext) {
  const { leftBack, leftMore, leftIcon, onLeftPress, type } = options;
  if (leftBack && type === HeaderTypes.Transparent) {
    return (
      <TwoLayerButton
        icon="chevronLeft"
        y={y}
        backdrop={fades.backdrop}
        solidIcon={fades.solidIcon}
        onPress={closeSheet ?? onLeftPress ?? goBack}
      />
    );
  }
  if (leftBack) return getHeaderItem({ icon: 'chevronLeft', onPress: onLeftPress ?? goBack });
  if (leftMore) return getHeaderItem({ icon: 'hamburger', onPress: onLeftPress });
  return leftIcon ? getHeaderItem(leftIcon) : null;
}

function getNeutralDisc() {
  const side = standardsParser('large', true);
  return { width: side, height: side, borderRadius: side, opacity: 0.7 };
}

export function getRightItem({ options, goBack, closeSheet, y, fades }: ItemContext) {
  const { rightClose, rightIcon, rightLabel, onRightPress, type } = options;
  const onPress = closeSheet ?? onRightPress ?? goBack;
  if (rightClose && type === HeaderTypes.Transparent) {
    return (
      <TwoLayerButton
        icon="close"
        y={y}
        backdrop={fades.backdrop}
        solidIcon={fades.solidIcon}
        onPress={onPress}
      />
    );
  }
  if (rightClose) {
    const isNeutral = type === HeaderTypes.TransparentNeutralClose;
    return getHeaderItem({
      icon: 'close',
      isRight: true,
      onPress,
      bodySemiBold: isFormType(type),
      ...(isNeutral && { backgroundColor: '$colors-baseNeutral', customStyle: getNeutralDisc() }),
    });
  }
  if (!rightIcon?.onPress) return null;
  return getHeaderItem({
    ...rightIcon,
    label: rightLabel,
    isRight: true,
    eventID: 'right_icon',
  });
}
