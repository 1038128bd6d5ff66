import { Dimensions } from 'react-native';
import { DeviceService } from '@/services/DeviceService';

const isTablet = DeviceService.isTablet();

/** The frame that all design units are drawn for. */
export const scalingStandards = { guidelineBaseWidth: 375, guidelineBaseHeight: 667 };

export const spacingStandards = {
  none: 0,
  hairline: 1,
  small: 4,
  base: 8,
  mediumSmall: 12,
  medium: 16,
  mediumLarge: 24,
  largeSmall: 32,
  large: 40,
  xLarge: 48,
  largeXLarge: 56,
  xxLarge: 64,
};

export const borderRadiusStandards = {
  borderRadiusSmall: 3,
  borderRadiusMediumSmall: 4,
  borderRadiusMedium: 6,
  borderRadiusLarge: 12,
  borderRadiusXLarge: 15,
  borderWidth: 1,
};

export const touchableStandards = {
  maxButtonWidth: isTablet ? 300 : undefined,
  baseTouchableOpacity: 0.7,
};

export const cardStandards = { cardImageHeight: isTablet ? 201 : 161 };

const { width, height } = Dimensions.get('screen');
export const formStandards = { tabletConstraint: Math.min(width, height) < 768 ? 550 : 768 };

/** On wide screens content stands in a column: longer lines tire the eye, and rows would tear their two ends apart. */
export const readableColumn = { width: '100%', maxWidth: 560, alignSelf: 'center' } as const;

/** How far the system's text-size setting may enlarge our text. */
export const maxFontSizeMultiplier = 1.25;

export const designStandards = {
  ...spacingStandards,
  ...borderRadiusStandards,
  ...touchableStandards,
  ...formStandards,
  ...scalingStandards,
  ...cardStandards,
};

export type SpacingName = keyof typeof spacingStandards;
export type StandardsName = keyof typeof designStandards;

export function isSpacingName(value: unknown): value is SpacingName {
  return typeof value === 'string' && Object.hasOwn(spacingStandards, value);
}

export const shadows = {
  quarvelBoxShadow: {
    shadowColor: '$colors-baseBrown',
    shadowOffset: { width: 0, height: '2@vs' },
    shadowOpacity: 0.24,
    elevation: 5,
  },
  footer: {
    shadowRadius: '@small',
    shadowOpacity: 0.08,
    shadowOffset: { width: 0, height: '-2@vs' },
    elevation: 10,
  },
} as const;

export const iconHitSlop = { top: 16, bottom: 16, left: 16, right: 16 };
