/** The app's fonts by family name, as start-up loads them. */
export const fontFiles = {
  Montserrat: require('../../../assets/fonts/Montserrat.ttf'),
  'Montserrat-Medium': require('../../../assets/fonts/Montserrat-Medium.ttf'),
  'Montserrat-MediumItalic': require('../../../assets/fonts/Montserrat-MediumItalic.ttf'),
  'Montserrat-SemiBold': require('../../../assets/fonts/Montserrat-SemiBold.ttf'),
  'Montserrat-Bold': require('../../../assets/fonts/Montserrat-Bold.ttf'),
  'Montserrat-BoldItalic': require('../../../assets/fonts/Montserrat-BoldItalic.ttf'),
  'CooperLtBT-Bold': require('../../../assets/fonts/CooperLtBT-Bold.ttf'),
  'CooperBT-BoldItalic': require('../../../assets/fonts/CooperBT-BoldItalic.ttf'),
  'Stateface-Regular': require('../../../assets/fonts/Stateface-Regular.ttf'),
  'quarvel-icons': require('../../../assets/fonts/quarvel-icons.ttf'),
} as const;

export type FontName = keyof typeof fontFiles;
