import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { type ColorToken, colorParser, moderateScale } from '@/components/theme';
import { View } from '@/components/view';

interface CircularProgressProps {
  percent?: number;
  /** These three are design units. */
  radius?: number;
  bgRingWidth?: number;
  progressRingWidth?: number;
  ringColor: ColorToken;
  ringBgColor: ColorToken;
  bgColor?: ColorToken;
  children?: ReactNode;
}

const scale = (size: number) => moderateScale(size, 0.3);

/** A ring that fills clockwise from its lowest point. */
export function CircularProgress({
  percent = 0,
  radius = 100,
  bgRingWidth = 12,
  progressRingWidth = 6,
  ringColor,
  ringBgColor,
  bgColor = '$colors-baseWhite',
  children,
}: CircularProgressProps) {
  const outer = scale(radius);
  const band = scale(progressRingWidth);
  const thin = scale(bgRingWidth);
  const side = 2 * outer;
  const middle = outer - band / 2;
  const length = 2 * Math.PI * middle;
  const share = Math.min(Math.max(percent || 0, 0), 100) / 100;
  const ring = { cx: outer, cy: outer, r: middle, fill: 'none' };
  return (
    <View style={[styles.frame, { width: side, height: side }]}>
      <Svg width={side} height={side} style={StyleSheet.absoluteFill}>
        <Circle
          cx={outer}
          cy={outer}
          r={Math.max(outer - (band - thin) / 2 - thin, 0)}
          fill={colorParser('$colors-baseWhite')}
        />
        {band > thin && <Circle {...ring} stroke={colorParser(bgColor)} strokeWidth={band} />}
        <Circle {...ring} stroke={colorParser(ringBgColor)} strokeWidth={thin} />
        {share > 0 && (
          <Circle
            {...ring}
            testID="progressArc"
            stroke={colorParser(ringColor)}
            strokeWidth={band}
            strokeDasharray={[share * length, length]}
            transform={`rotate(90 ${outer} ${outer})`}
          />
        )}
      </Svg>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { alignItems: 'center', justifyContent: 'center' } });
