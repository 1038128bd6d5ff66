import { Appearance } from 'react-native';
import { DeviceService } from '@/services/DeviceService';
import { windowSize } from './dimensions';
import { moderateScale, moderateVerticalScale, scale, verticalScale } from './scaling';
import { designStandards, isSpacingName, spacingStandards } from './standards';
import { themes } from './theme';

const scaledSizeRegex = /^(-?\d+(?:\.\d+)?)@(?:(s|vs)|(ms|mvs)(\d+(?:\.\d{1,2})?)?)r?$/;

/** What a size text that can't be read resolves to. */
const unreadableSize = 0.5;

/** Property names whose spacing follows the height of the screen. */
export const verticalStyleRegex = /vertical|top|bottom|height/i;

/** Resolves "8@s", "100@vs", "24@ms0.3" or "20@mvs". */
export function scaleParser(text: string): number {
  const match = scaledSizeRegex.exec(text);
  if (!match) return unreadableSize;

  const size = Number(match[1]);
  if (size === windowSize.width || size === windowSize.height) return size;

  const factor = match[4] === undefined ? undefined : Number(match[4]);
  switch (match[2] ?? match[3]) {
    case 's':
      return scale(size);
    case 'vs':
      return verticalScale(size);
    case 'ms':
      return moderateScale(size, factor);
    default:
      return moderateVerticalScale(size, factor);
  }
}

/** Resolves a font size or line height. */
export function textScaleParser(value: number | string): number {
  const factor = DeviceService.isTablet() ? 0.2 : 0.3;
  const size = typeof value === 'string' ? (/^\d+/.exec(value)?.[0] ?? value) : value;
  return scaleParser(`${size}@mvs${factor}`);
}

export function standardsParser(name?: string, vertical = false, factor?: number): number {
  if (!name) return 0;
  if (!isSpacingName(name)) {
    return Object.hasOwn(designStandards, name)
      ? (designStandards[name as keyof typeof designStandards] ?? 0)
      : 0;
  }
  const method = `${factor === undefined ? '' : 'm'}${vertical ? 'v' : ''}s`;
  return scaleParser(`${spacingStandards[name]}@${method}${factor ?? ''}`);
}

/** Resolves "$colors-baseBrown"; a token that names no colour gives nothing. */
export function colorParser(token: string): string | undefined {
  const [group, name] = token.slice(1).split('-');
  const theme: Record<string, Record<string, string>> = Appearance.getColorScheme() === 'dark'
    ? themes.dark
    : themes.light;
  if (!Object.hasOwn(theme, group) || !Object.hasOwn(theme[group], name)) return undefined;
  return theme[group][name];
}

/** Resolves one style property; values that are not in our notation pass unchanged. */
export function styleParser(value: unknown, key: string | number): unknown {
  if (key === 'fontSize' || key === 'lineHeight') return textScaleParser(value as number | string);
  if (typeof value !== 'string') return value;
  if (scaledSizeRegex.test(value)) return scaleParser(value);

  const isToken = value.split('-').length <= 2;
  if (isToken && value.startsWith('@')) {
    return standardsParser(value.slice(1), verticalStyleRegex.test(String(key)));
  }
  if (isToken && value.startsWith('$')) return colorParser(value);
  return value;
}
