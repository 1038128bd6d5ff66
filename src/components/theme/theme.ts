export const colors = {
  accentsDarkGreen: '#1a4e3d',
  accentsGasStationRed: '#ca3f00',
  accentsGold: '#ffb94a',
  accentsTeal: '#30A38C',
  baseBlack: '#111111',
  baseBlue: '#3f8dcf',
  baseBrown: '#3d3b3b',
  baseDarkBlue: '#2d3542',
  baseGray: '#6a6b6c',
  baseGrayDark: '#373a39',
  baseGrayLight: '#c4c4c4',
  baseGrayMedium: '#bfc5cd',
  baseLightGrey: '#F9FBFC',
  baseNeutral: '#f8f6f4',
  baseOrange: '#e07a1d',
  baseTerracotta: '#e57150',
  baseTint: '#e7eaef',
  baseWhite: '#ffffff',
  baseWhiteOverlay: 'rgba(255, 255, 255, 0.95)',
  black: '#000000',
  darkerOrange: '#E07B1E',
  darkOrange: '#DB801D',
  darkWhiteOverlay: 'rgba(227, 227, 227, 0.9)',
  disabledWhiteOverlay: 'rgba(255, 255, 255, 0.38)',
  disableOverlay: 'rgba(55, 57, 58, 0.35)',
  disableOverlayDark: 'rgba(0, 0, 0, 0.50)',
  quarvelOverlay: '#3D3B3BB2',
  interactionActive: '#920b66',
  interactionActiveOverlay: 'rgba(146, 11, 102, 0.05)',
  interactionDark: '#2B665B',
  interactionErrorRed: '#9b0d1a',
  interactionErrorRedBG: '#ffeded',
  interactionPrimary: '#397c70',
  interactionPrimaryBorder: 'rgba(57, 124, 112, 0.5)',
  layersAtt: '#00A8E0',
  layersBlm: '#e8c68b',
  layersNps: '#6bb28d',
  layersTmobile: '#E20074',
  layersUsfs: '#bea9c9',
  layersVerizon: '#9B0D1A',
  lightOrange: '#FDF6EC',
  orange: '#BD7731',
  overlay: 'rgba(61,59,59,0.6)',
  orvoGradientOrange: '#da801c',
  orvoGradientOrangeDark: '#d94f24',
  razzmatazz: '#e20074',
  strongRed: '#d14228',
  successGreen: '#E6F2F2',
  systemSuccess: '#26741E',
  systemWarning: '#EEA83D',
  activityIndicatorDots: '#C4C4C4',
} as const;

export const gradients = {
  orvo: { colors: [colors.strongRed, colors.baseOrange], locations: [0, 0.7448] },
} as const;

/** Both appearances show the same palette. */
export const themes = { light: { colors }, dark: { colors } };

export type ColorName = keyof typeof colors;
export type ColorToken = `$colors-${ColorName}`;

export default themes;
