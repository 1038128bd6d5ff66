import { colors } from '../../../src/components/theme/theme';

/** The pictures' inks: the app's palette, with a few shades between its colours for light and shadow. */
export const ink = {
  ...colors,
  cream: '#fbeed8',
  sand: '#f3dcb4',
  peach: '#f6b48d',
  coralDark: '#c4552f',
  wood: colors.orange,
  woodDark: '#8a5424',
  mist: '#d3e6df',
  sage: '#a5cfbb',
  leaf: colors.layersNps,
  pine: colors.interactionPrimary,
  pineDark: colors.interactionDark,
  forest: colors.accentsDarkGreen,
  forestDark: '#12382c',
  night: colors.baseDarkBlue,
  nightLight: '#3d4b60',
  nightGlow: '#56677f',
  water: '#8fc3d8',
  skinLight: '#f2c9a1',
  skinTan: '#c98d5c',
  skinDark: '#8a5a3b',
};
