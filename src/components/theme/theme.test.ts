import { Appearance } from 'react-native';
import { DeviceService } from '@/services/DeviceService';
import {
  colorParser,
  ScaledStyleSheet,
  scaleParser,
  standardsParser,
  styleParser,
  textScaleParser,
  updateSafeAreaFrame,
  updateStyleSheetDimensions,
} from '.';

const resize = (width: number, windowHeight: number, frameHeight = windowHeight) => {
  updateStyleSheetDimensions({ window: { width, height: windowHeight } });
  updateSafeAreaFrame({ width, height: frameHeight });
};

afterEach(() => {
  jest.restoreAllMocks();
  resize(375, 667);
});

test.each([
  ['8@s', 375, 667, 8],
  ['100@vs', 375, 667, 100],
  ['20@mvs', 375, 667, 20],
  ['8@s', 414, 736, 9],
  ['8@s', 320, 568, 7],
  ['1@s', 414, 736, 1],
  ['1@s', 768, 1024, 2],
  ['1.25@s', 750, 1334, 3],
  ['-1.25@s', 750, 1334, -2],
  ['24@ms0.3', 414, 736, 25],
  ['24@ms0', 414, 736, 24],
  ['12@msr', 375, 667, 12],
  ['414@s', 414, 896, 414],
  ['375@s', 414, 896, 414],
  ['896@vs', 414, 896, 896],
  ['8@S', 375, 667, 0.5],
  ['8@s0.3', 375, 667, 0.5],
  [' 8@s', 375, 667, 0.5],
])('%s on %d x %d is %d', (text, width, height, expected) => {
  resize(width, height);
  expect(scaleParser(text)).toBeCloseTo(expected);
});

test('vertical sizes follow the safe-area frame, not the window', () => {
  resize(414, 1000, 896);
  expect(scaleParser('100@vs')).toBe(134);
  expect(scaleParser('20@mvs')).toBeCloseTo(23.5);
});

test('text grows less on tablets, and unreadable sizes are tiny', () => {
  resize(414, 896);
  expect([16, 14, 24, '16@s', '16@vs'].map(textScaleParser)).toEqual([17.5, 15.5, 26.4, 17.5, 17.5]);
  expect(textScaleParser('@medium')).toBe(0.5);
  resize(375, 667);
  expect(textScaleParser(17.5)).toBeCloseTo(17.65);
  expect(textScaleParser('17.5@s')).toBe(17);
  resize(768, 1024);
  jest.spyOn(DeviceService, 'isTablet').mockReturnValue(true);
  expect(textScaleParser(16)).toBeCloseTo(17.8);
});

test('names resolve along the axis of their property', () => {
  resize(750, 1000);
  expect(styleParser('@medium', 'marginTop')).toBe(24);
  expect(styleParser('@medium', 'marginLeft')).toBe(32);
  expect(styleParser('@borderRadiusMedium', 'borderRadius')).toBe(6);
  expect(styleParser('@xsmall', 'margin')).toBe(0);
  expect(styleParser('@maxButtonWidth', 'width')).toBe(0);
  expect(styleParser(10, 'paddingHorizontal')).toBe(10);
  expect(styleParser('$colors-a-b', 'color')).toBe('$colors-a-b');
  expect(standardsParser('base', false, 0.125)).toBe(0.5);
  expect(standardsParser('toString')).toBe(0);
});

test.each(['light', 'dark', null, 'unspecified'])('colours stay when the appearance is %s', (appearance) => {
  jest.spyOn(Appearance, 'getColorScheme').mockReturnValue(appearance as 'light');
  expect(colorParser('$colors-baseBrown')).toBe('#3d3b3b');
  expect(colorParser('$colors-nope')).toBeUndefined();
  expect(colorParser('#ffffff')).toBeUndefined();
});

test('a sheet resolves once for each size of the screen, and a turned screen has the same', () => {
  const styles = ScaledStyleSheet.create({
    box: {
      width: '8@s',
      shadowOffset: { width: 0, height: '2@vs' },
      transform: [{ translateX: '10@s' }] as never,
    },
  });
  const { box } = styles;
  expect(box).toMatchObject({
    width: 8,
    shadowOffset: { width: 0, height: 2 },
    transform: [{ translateX: 10 }],
  });
  resize(667, 375);
  expect(styles.box).toBe(box);
  resize(750, 1334);
  expect(styles.box).toMatchObject({ width: 16, shadowOffset: { height: 4 } });
});
