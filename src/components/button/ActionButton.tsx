import { useMemo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Icon, type IconKey } from '../icon';
import { iconLabel } from '../icon/Icon';
import { Text, type TypographyName, styles as textStyles } from '../text';
import { type ColorToken, type SpacingName, standardsParser } from '../theme';
import { View } from '../view';
import { Unstyled } from './variants';

export interface ActionButtonProps {
  icon?: IconKey;
  tintColor?: ColorToken;
  /** Diameter of the disc. */
  size?: SpacingName;
  backgroundColor?: ColorToken;
  label?: string;
  labelStyle?: TypographyName;
  subLabel?: string;
  subLabelStyle?: TypographyName;
  subLabelNumLines?: number;
  fontColor?: ColorToken;
  centerIcon?: boolean;
  /** Texts below the disc instead of beside it. */
  columnView?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  id?: string;
  eventID?: string;
  testID?: string;
  accessibilityLabel?: string;
  onPress?: (id?: string) => unknown;
}

const iconSizes: Partial<Record<SpacingName, SpacingName>> = {
  medium: 'base',
  mediumLarge: 'mediumSmall',
  largeSmall: 'medium',
  large: 'mediumLarge',
};

function discStyle(size: SpacingName, columnView: boolean): ViewStyle {
  const diameter = standardsParser(size, true);
  return {
    width: diameter,
    height: diameter,
    borderRadius: diameter / 2,
    marginRight: columnView ? 0 : standardsParser('base', true),
    marginBottom: columnView ? standardsParser('small', true) : 0,
  };
}

/** A round icon button with up to two lines of text. */
export function ActionButton({
  icon,
  tintColor = '$colors-baseBrown',
  size = 'largeSmall',
  backgroundColor = '$colors-baseNeutral',
  label,
  labelStyle,
  subLabel,
  subLabelStyle,
  subLabelNumLines = 1,
  fontColor = '$colors-baseBrown',
  centerIcon = true,
  columnView = false,
  disabled = false,
  style,
  ...buttonProps
}: ActionButtonProps) {
  const disc = useMemo(() => discStyle(size, columnView), [size, columnView]);
  return (
    <Unstyled
      disabled={disabled}
      accessibilityLabel={label || subLabel ? undefined : iconLabel(icon)}
      {...buttonProps}
    >
      <View.Row
        alignItems={centerIcon ? 'center' : 'flex-start'}
        style={[columnView && { flexDirection: 'column', justifyContent: 'center' }, style]}
      >
        <View.Column
          backgroundColor={backgroundColor}
          alignItems="center"
          justifyContent="center"
          style={disc}
        >
          <Icon icon={icon} tintColor={tintColor} size={iconSizes[size]} />
        </View.Column>
        {(label || subLabel) && (
          <View.Column flexShrink>
            {label && (
              <Text.BodySmallSemiBold
                textAlign="left"
                numberOfLines={1}
                fontColor={fontColor}
                style={labelStyle && textStyles[labelStyle]}
              >
                {label}
              </Text.BodySmallSemiBold>
            )}
            {subLabel && (
              <Text.BodyXSmall
                flexShrink
                numberOfLines={subLabelNumLines}
                fontColor={fontColor}
                style={subLabelStyle && textStyles[subLabelStyle]}
              >
                {subLabel}
              </Text.BodyXSmall>
            )}
          </View.Column>
        )}
      </View.Row>
    </Unstyled>
  );
}
