import { ScaledStyleSheet } from '../theme';

const body = { color: '$colors-baseBrown', fontFamily: 'Montserrat-Medium', lineHeight: 24 } as const;
const heading = { color: '$colors-baseBrown', fontFamily: 'CooperLtBT-Bold', textAlign: 'center' } as const;

/** The typography table in design units. */
export const baseStyles = {
  body: { ...body, fontSize: 16 },
  bodyItalic: { ...body, fontFamily: 'Montserrat-MediumItalic' },
  bodySemiBold: { ...body, fontFamily: 'Montserrat-SemiBold', fontSize: 16 },
  bodySemiBoldItalic: { ...body, fontFamily: 'Montserrat-MediumItalic', fontSize: 16 },
  bodyBold: { ...body, fontFamily: 'Montserrat-Bold', fontSize: 16 },
  bodyBoldItalic: { ...body, fontFamily: 'Montserrat-BoldItalic', fontSize: 16 },
  bodyLarge: { ...body, fontSize: 18, lineHeight: 30 },
  bodyLargeSemiBold: { ...body, fontFamily: 'Montserrat-SemiBold', fontSize: 18, lineHeight: 30 },
  bodyLargeBold: { ...body, fontFamily: 'Montserrat-Bold', fontSize: 18, lineHeight: 30 },
  bodySmall: { ...body, fontSize: 14, lineHeight: 20 },
  bodySmallItalic: { ...body, fontFamily: 'Montserrat-MediumItalic', fontSize: 14, lineHeight: 20 },
  bodySmallSemiBold: { ...body, fontFamily: 'Montserrat-SemiBold', fontSize: 14, lineHeight: 20 },
  bodySmallBold: { ...body, fontFamily: 'Montserrat-Bold', fontSize: 14, lineHeight: 20 },
  bodyXSmall: { ...body, fontSize: 12, lineHeight: 18 },
  bodyXSmallSemiBold: { ...body, fontFamily: 'Montserrat-SemiBold', fontSize: 12, lineHeight: 18 },
  bodyXSmallBold: { ...body, fontFamily: 'Montserrat-Bold', fontSize: 12, lineHeight: 18 },
  bodyTiny: { ...body, fontSize: 10, lineHeight: 16 },
  bodyTinyBold: { ...body, fontFamily: 'Montserrat-Bold', fontSize: 10, lineHeight: 16 },
  ctaButton: { ...body, fontFamily: 'Montserrat-SemiBold', fontSize: 16, textAlign: 'center' },
  ctaAction: { ...body, fontSize: 14, fontWeight: '600' },
  ctaTabActive: { ...body, fontFamily: 'Montserrat-Bold', fontSize: 16 },
  ctaTabInActive: { ...body, fontSize: 16 },
  formLabel: { ...body, fontSize: 14, lineHeight: 17.5 },
  mega: { ...heading, fontSize: 42, lineHeight: 54 },
  header: { ...heading, fontSize: 36, lineHeight: 50 },
  headerSmall: { ...heading, fontSize: 24, lineHeight: 34 },
  headerMediumSmall: { ...heading, fontSize: 36, lineHeight: 40 },
  headerMedium: { ...heading, fontSize: 20, lineHeight: 25 },
  subHeader: { ...heading, fontSize: 24, lineHeight: 34 },
  title: { ...heading, fontSize: 20, lineHeight: 25 },
  titleSans: { ...heading, fontFamily: 'Montserrat-Bold', fontSize: 16, lineHeight: 20 },
  titleSmall: { ...heading, fontSize: 18, lineHeight: 24 },
  titleCompact: { ...heading, fontSize: 16, lineHeight: 20 },
  titleXSmall: { ...heading, fontSize: 14, lineHeight: 20 },
  titleSmallSans: {
    ...heading,
    fontFamily: 'Montserrat-Bold',
    fontSize: 18,
    lineHeight: 22,
    textTransform: 'uppercase',
  },
  titleXSmallSans: {
    ...heading,
    fontFamily: 'Montserrat-Bold',
    fontSize: 14,
    lineHeight: 18,
    textTransform: 'uppercase',
  },
  link: { ...body },
  titleItalic: { ...heading, fontFamily: 'CooperBT-BoldItalic', fontSize: 20, lineHeight: 25 },
} as const;

export type TypographyName = keyof typeof baseStyles;

/** The table resolved for this device. */
export const styles = ScaledStyleSheet.create<TypographyName>(baseStyles);

/** The style of each Markdown element. */
export const markdownStyles = ScaledStyleSheet.create({
  link: { ...baseStyles.ctaButton, color: '$colors-interactionPrimary', textDecorationLine: 'none' },
  body: baseStyles.body,
  strong: baseStyles.bodyBold,
  em: baseStyles.bodyItalic,
  heading1: baseStyles.headerSmall,
  heading2: baseStyles.subHeader,
  heading3: baseStyles.title,
  heading4: baseStyles.titleSmall,
  heading5: baseStyles.titleXSmall,
  heading6: baseStyles.titleXSmallSans,
});
