import { type ReactNode, useMemo } from 'react';
import {
  type LayoutChangeEvent,
  ImageBackground as PlatformBackground,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { scaleParser } from '../theme';
import { platformSource } from './imageSource';

export interface ImageBackgroundProps {
  uri: string;
  width?: number;
  height?: number;
  flex?: boolean;
  onLayout?(event: LayoutChangeEvent): void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function ImageBackground({
  uri,
  width,
  height,
  flex,
  onLayout,
  style,
  children,
}: ImageBackgroundProps) {
  const backgroundStyle = useMemo<StyleProp<ViewStyle>>(
    () => [
      { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
      width ? { width: scaleParser(`${width}@s`) } : null,
      height ? { height: scaleParser(`${height}@vs`) } : null,
      flex && { flex: 1 },
      style,
    ],
    [width, height, flex, style],
  );
  return (
    <PlatformBackground source={platformSource(uri)} style={backgroundStyle} onLayout={onLayout}>
      {children}
    </PlatformBackground>
  );
}
