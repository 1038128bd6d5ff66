import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { useInsets } from '@/components/hooks';
import type { IconKey } from '@/components/icon';
import {
  type ColorToken,
  ScaledStyleSheet,
  type SpacingName,
  scaleParser,
  standardsParser,
} from '@/components/theme';
import { View } from '@/components/view';
import { NAV_CONTENT_DIMENSION, NAV_SHADOW } from '../constants';
import { ButtonBadge } from './ButtonBadge';

interface ContainerProps {
  children?: ReactNode;
  backgroundColor?: ColorToken;
  style?: StyleProp<ViewStyle>;
}

interface ButtonContainerProps extends ContainerProps {
  badgeIcon?: IconKey;
  showBadge?: boolean;
  /** Replaces the usual side of the square. */
  dimensions?: SpacingName;
  bottom?: SpacingName;
  includeShadowElevation?: boolean;
  right?: boolean;
  noHorizontalPadding?: boolean;
  horizontalPadding?: SpacingName;
}

interface TextContainerProps extends Omit<ContainerProps, 'style'> {
  includeShadowElevation?: boolean;
  bottom?: SpacingName;
}

/** The square of one header button, at an edge of the header. */
function NavButtonContainer({
  children,
  backgroundColor,
  badgeIcon,
  bottom = 'base',
  dimensions,
  includeShadowElevation,
  right,
  showBadge,
  noHorizontalPadding,
  horizontalPadding = 'medium',
  style,
}: ButtonContainerProps) {
  const side = dimensions ? standardsParser(dimensions, true) : scaleParser(NAV_CONTENT_DIMENSION);
  const fromEdge = standardsParser(noHorizontalPadding ? 'none' : horizontalPadding);
  return (
    <View.Column
      alignItems="center"
      justifyContent="center"
      backgroundColor={backgroundColor}
      style={[
        styles.content,
        { width: side, height: side, bottom: standardsParser(bottom, true) },
        right ? { right: fromEdge } : { left: fromEdge },
        includeShadowElevation && styles.shadow,
        style,
      ]}
    >
      {children}
      {showBadge && <ButtonBadge badgeIcon={badgeIcon} isRight={right} />}
    </View.Column>
  );
}

function NavTextContainer({
  children,
  backgroundColor,
  includeShadowElevation,
  bottom = 'base',
}: TextContainerProps) {
  const { width } = useSafeAreaFrame();
  return (
    <View.Column
      alignItems="center"
      justifyContent="center"
      backgroundColor={backgroundColor}
      style={[
        styles.content,
        {
          height: scaleParser(NAV_CONTENT_DIMENSION),
          bottom: standardsParser(bottom, true),
          maxWidth: width - standardsParser('largeSmall'),
        },
        includeShadowElevation && styles.shadow,
      ]}
    >
      {children}
    </View.Column>
  );
}

/** The box of a header; touches pass through where it is empty. */
function HeaderBox({ children, backgroundColor, style }: ContainerProps) {
  const { header } = useInsets();
  return (
    <View.Column
      pointerEvents="box-none"
      alignItems="center"
      justifyContent="flex-end"
      backgroundColor={backgroundColor}
      style={[{ height: header, width: '100%' }, style]}
    >
      {children}
    </View.Column>
  );
}

export const NavContainer = Object.assign(HeaderBox, { NavButtonContainer, NavTextContainer });

const styles = ScaledStyleSheet.create({
  content: { position: 'absolute', borderRadius: '@borderRadiusMedium' },
  shadow: NAV_SHADOW,
});
