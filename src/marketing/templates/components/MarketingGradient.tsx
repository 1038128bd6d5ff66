/*
 * Draws a gradient behind its children, or a flat background when fewer than two usable colours
 * are left.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { processColor } from 'react-native';
import { View } from '@/components';
import type { TemplateProps } from './TemplateProps';

const isColor = (color: unknown): color is string =>
  typeof color === 'string' && typeof processColor(color) === 'number';

export function MarketingGradient({ colors, style, children }: TemplateProps & { colors?: unknown }) {
  // Unreadable colours are dropped before counting, so one bad entry among three still gives a
  // gradient of two.
  const [first, second, ...more] = Array.isArray(colors) ? colors.filter(isColor) : [];
  // Phones need two colours at least.
  if (!second) return <View style={[{ backgroundColor: first }, style]}>{children}</View>;
  return (
    <LinearGradient colors={[first, second, ...more]} style={style}>
      {children}
    </LinearGradient>
  );
}
