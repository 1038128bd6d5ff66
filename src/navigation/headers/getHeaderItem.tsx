import type { StyleProp, ViewStyle } from 'react-native';
import { Button } from '@/components/button';
import { Icon, type IconKey } from '@/components/icon';
import { Text } from '@/components/text';
import {
  type ColorToken,
  colorParser,
  type SpacingName,
  scaleParser,
  standardsParser,
} from '@/components/theme';
import { DeviceService } from '@/services/DeviceService';
import { NAV_CONTENT_DIMENSION } from '../constants';

export interface HeaderItemConfig {
  tintColor?: ColorToken;
  icon?: IconKey;
  label?: string;
  onPress?(): unknown;
  /** Names the click event of a text button; icons report none. */
  eventID?: string;
  isRight?: boolean;
  isNativeModal?: boolean;
  backgroundColor?: ColorToken | null;
  bodySemiBold?: boolean;
  customStyle?: StyleProp<ViewStyle>;
}

const iconNames: Partial<Record<IconKey, string>> = {
  chevronLeft: 'Back',
  close: 'Close',
  hamburger: 'Menu',
};

export const getHeaderIconName = (icon: IconKey) => iconNames[icon];

function getIconSize({ icon, isRight, isNativeModal, backgroundColor, bodySemiBold }: HeaderItemConfig) {
  const isFilledRightIcon = isRight && icon !== 'close' && backgroundColor;
  return bodySemiBold || isFilledRightIcon || isNativeModal ? 'mediumSmall' : 'medium';
}

const centered: ViewStyle = { alignItems: 'center', justifyContent: 'center' };
const square = (name: SpacingName): ViewStyle => ({
  width: standardsParser(name, true),
  height: standardsParser(name, true),
});

function getIconStyle(config: HeaderItemConfig): StyleProp<ViewStyle> {
  const { isRight, isNativeModal, backgroundColor, bodySemiBold, customStyle } = config;
  if (isRight) {
    return [
      bodySemiBold && { bottom: standardsParser('medium', true) },
      centered,
      square('mediumLarge'),
      { borderRadius: standardsParser('mediumSmall', true) },
      backgroundColor && { backgroundColor: colorParser(backgroundColor) },
      customStyle,
    ];
  }
  if (isNativeModal) return !DeviceService.isTablet() && { padding: standardsParser('base') };
  // The whole square of the button takes the press.
  const side = scaleParser(NAV_CONTENT_DIMENSION);
  return [centered, { width: side, height: side }];
}

/** One button of a header: an icon, else a text, else nothing. */
export function getHeaderItem(config: HeaderItemConfig) {
  const { icon, label, onPress, tintColor, eventID } = config;
  if (icon) {
    return (
      <Icon
        icon={icon}
        size={getIconSize(config)}
        tintColor={tintColor}
        onPress={onPress}
        accessibilityLabel={getHeaderIconName(icon)}
        containerStyle={getIconStyle(config)}
      />
    );
  }
  if (!label) return null;
  return (
    <Button.Unstyled eventID={eventID} onPress={onPress}>
      <Text.CtaButton fontColor={tintColor} numberOfLines={1}>
        {label}
      </Text.CtaButton>
    </Button.Unstyled>
  );
}
