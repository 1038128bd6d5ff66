export type { Size } from './dimensions';
export { updateSafeAreaFrame, updateStyleSheetDimensions } from './dimensions';
export {
  colorParser,
  scaleParser,
  standardsParser,
  styleParser,
  textScaleParser,
  verticalStyleRegex,
} from './parsers';
export type { ScaledStyle } from './ScaledStyleSheet';
export { ScaledStyleSheet } from './ScaledStyleSheet';
export { moderateScale, moderateVerticalScale, scale, verticalScale } from './scaling';
export * from './standards';
export type { ColorName, ColorToken } from './theme';
export { colors, gradients, themes } from './theme';
