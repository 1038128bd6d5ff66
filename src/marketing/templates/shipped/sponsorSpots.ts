import type { ScaledStyle } from '@/components/theme/ScaledStyleSheet';
import { marketingImageFolder } from '@/utils/photoHost';
import type { MarketingItem } from '../../types';
import { action, container, font, image, row, template, text } from './items';

interface Spot {
  /** The outer box. */
  box?: ScaledStyle;
  /** The line that holds label and logo; without one they stand in the box itself. */
  line?: ScaledStyle | false;
  label?: ScaledStyle;
  labelInputs?: object;
  logo?: Partial<MarketingItem>;
  /** What follows the line. */
  more?: MarketingItem[];
}

const fullWidth: ScaledStyle = { width: '100%' };
const centered: ScaledStyle = { ...fullWidth, alignItems: 'center' };
const plainLine: ScaledStyle = { flexDirection: 'row', flex: 1, alignItems: 'center' };
const centeredLine: ScaledStyle = { ...plainLine, justifyContent: 'center' };
const column: ScaledStyle = { flexDirection: 'column', flex: 1, alignItems: 'center' };
const lightBox: ScaledStyle = { backgroundColor: '#F8F6F4', borderRadius: '6@s' };
const sideInsets: ScaledStyle = { ...centered, paddingHorizontal: '16@s' };
const wrapping: ScaledStyle = {
  ...fullWidth,
  flexDirection: 'row',
  flexWrap: 'wrap',
  justifyContent: 'center',
  alignItems: 'center',
  rowGap: '{{ rowGap }}',
  columnGap: '{{ columnGap }}',
};

const labelStyle: ScaledStyle = { ...font(12, 18, 'Montserrat-Bold', '#3D3B3B'), letterSpacing: '1@ms' };
const brownLabel = (fontFamily: string) => font('12@mvs', '18@mvs', fontFamily, '$colors-baseBrown');
const fixedSize = { allowFontScaling: false };

const logoConfig = {
  uri: `${marketingImageFolder}{{ image }}`,
  resize: true,
  width: '{{ imageWidth }}',
  height: '{{ imageHeight }}',
  maxWidth: '{{ imageMaxWidth }}',
};

function spot(name: string, { box = centered, line = plainLine, label, labelInputs, logo, more = [] }: Spot) {
  const parts: MarketingItem[] = [
    { ...text('{{ title }}', label ?? labelStyle), ...labelInputs },
    { component: 'image', config: logoConfig, ...logo },
  ];
  const content = line ? [container(line, ...parts), ...more] : parts;
  return template(`marketingAdSpot${name}`, [container(box, ...content)]);
}

const sponsorText: MarketingItem = { component: 'inline', config: { screenType: 'sponsorMarketingText' } };
const satelliteSpot: Spot = {
  box: fullWidth,
  label: brownLabel('Montserrat-Medium'),
  more: [container({ flex: 1 }, sponsorText)],
};

const besideLogo = (color: string): Spot => ({
  box: sideInsets,
  label: { ...font(12, 24, 'Montserrat-Bold', color), textAlign: 'center', marginRight: '10@s' },
  labelInputs: fixedSize,
});

const photoLabel: Spot = {
  line: centeredLine,
  label: {
    ...labelStyle,
    fontSize: 10,
    lineHeight: 16,
    textAlign: 'center',
    marginRight: '8@s',
  },
  labelInputs: fixedSize,
};

const parkGuide = template('marketingAdSpotParkGuide', [
  row(
    { alignItems: 'center', gap: '8@s' },
    image('{{{ image }}}', ['{{ imageWidth }}', '{{ imageHeight }}', '{{ imageMaxWidth }}'], { flex: 1.25 }),
    container(
      { flexDirection: 'column', flex: 1 },
      text('Get the guide now', {
        ...font(14, 24, 'Montserrat-SemiBold', '$colors-baseGray'),
        textAlign: 'center',
      }),
      action('openUrl', { openInApp: true }, [
        container(
          {
            backgroundColor: '$colors-baseTerracotta',
            borderRadius: '6@s',
            paddingVertical: '8@s',
            paddingHorizontal: '16@s',
            marginTop: '12@s',
            width: '100%',
            alignItems: 'center',
          },
          text('View Guide', {
            ...font(16, 24, 'Montserrat-SemiBold', '$colors-baseWhite'),
            textAlign: 'center',
          }),
        ),
      ]),
    ),
  ),
]);

const sponsorMarketingText = template('sponsorMarketingText', [
  container(
    { flex: 1 },
    text('{{ text }}', brownLabel('Montserrat-Medium'), {
      spanText: '{{ spanText }}',
      spanTextStyle: { fontFamily: 'Montserrat-Bold' },
    }),
    action('openUrl', { url: '{{ ctaLink }}', openInApp: true }, [
      text('Learn More', {
        ...font('14@mvs', '20@mvs', 'Montserrat-SemiBold', '$colors-interactionPrimary'),
        marginTop: '4@s',
      }),
    ]),
  ),
]);

/** Small strips that put a sponsor's logo beside a label. */
export const sponsorSpots = [
  spot('One', { line: { ...plainLine, marginTop: '16@s' } }),
  spot('Two', { box: { ...sideInsets, paddingTop: '12@s' } }),
  spot('Three', {
    box: { ...lightBox, alignItems: 'center', marginHorizontal: '24@s', paddingVertical: '8@s' },
    line: column,
    label: { ...labelStyle, textAlign: 'center', marginBottom: '8@s' },
  }),
  spot('Four', {}),
  spot('Five', {
    box: {
      ...lightBox,
      alignItems: 'center',
      marginHorizontal: '20@s',
      marginTop: '12@s',
      paddingVertical: '10@s',
    },
    line: column,
    label: { ...labelStyle, fontSize: 11, textAlign: 'center', marginBottom: '8@s' },
    logo: { style: { marginBottom: '4@s', overflow: 'visible' } },
  }),
  spot('Six', satelliteSpot),
  spot('Seven', satelliteSpot),
  spot('Eight', {}),
  spot('Nine', { box: wrapping, line: false }),
  spot('Ten', {
    box: { ...wrapping, flexWrap: '{{ flexWrap }}' },
    line: false,
    label: { ...font(14, 24, 'Montserrat-SemiBold', '#111111'), letterSpacing: 0 },
    labelInputs: fixedSize,
  }),
  spot('Eleven', { box: { ...wrapping, justifyContent: 'flex-start' }, line: false }),
  spot('Twelve', {
    box: {},
    line: { ...column, alignItems: 'flex-start' },
    label: { ...labelStyle, textAlign: 'left', marginBottom: 12 },
    logo: { config: { ...logoConfig, resize: false, maxWidth: undefined } },
  }),
  spot('Thirteen', besideLogo('$colors-baseWhite')),
  spot('Fourteen', {
    ...besideLogo('#3D3B3B'),
    box: centered,
    line: { ...centeredLine, flexWrap: 'wrap' },
  }),
  spot('Fifteen', { ...photoLabel, box: { ...centered, ...lightBox, padding: '8@s' } }),
  spot('Sixteen', { ...photoLabel, box: { ...lightBox, padding: '8@s', marginHorizontal: '24@s' } }),
  spot('Seventeen', besideLogo('$colors-baseWhite')),
  spot('Eighteen', { box: fullWidth, label: brownLabel('Montserrat-Bold') }),
  parkGuide,
  sponsorMarketingText,
];
