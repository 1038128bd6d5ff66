import { render, renderHook, screen } from '@testing-library/react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { SafeAreaFrameContext } from 'react-native-safe-area-context';
import { updateStyleSheetDimensions } from '../theme';
import { type LayoutProps, useViewStyle, View } from '.';

const layout = (props: LayoutProps) =>
  StyleSheet.flatten(renderHook(() => useViewStyle(props)).result.current) as ViewStyle;

test.each<[LayoutProps, ViewStyle]>([
  [{}, { justifyContent: 'flex-start', alignItems: 'stretch', alignSelf: 'auto' }],
  [
    { marginTop: 'medium', paddingHorizontal: 'mediumLarge' },
    { marginTop: 16, paddingHorizontal: 24 },
  ],
  [{ marginTop: 'none' }, { marginTop: 0 }],
  [{ flex: true }, { flex: 1 }],
  [{ flex: 4 }, { flex: 4 }],
  [{ maxWidth: 450 }, { maxWidth: 450 }],
  [{ maxWidth: '80%' }, { maxWidth: '80%' }],
  [{ maxWidth: '300@s' }, { maxWidth: 300 }],
  [{ maxWidth: 300, limitWidthForTablets: true }, { maxWidth: 550 }],
  [{ limitWidthForTablets: true, style: { maxWidth: 100 } }, { maxWidth: 100 }],
  [{ borderRadius: 'borderRadiusMedium' }, { borderRadius: 6 }],
  [{ backgroundColor: '$colors-baseNeutral' }, { backgroundColor: '#f8f6f4' }],
  [{ alignItems: 'center', style: { alignItems: 'flex-end' } }, { alignItems: 'flex-end' }],
])('%j lays out as %j', (props, expected) => {
  expect(layout(props)).toMatchObject(expected);
});

test('false and 0 set no flex, and other values no spacing', () => {
  expect(layout({ flex: false })).not.toHaveProperty('flex');
  expect(layout({ flex: 0 })).not.toHaveProperty('flex');
  expect(layout({ marginTop: '8@vs' } as unknown as LayoutProps)).not.toHaveProperty('marginTop');
});

test('the style stays the same object while its inputs do', () => {
  const { result, rerender } = renderHook(() => useViewStyle({ marginTop: 'medium' }));
  const first = result.current;
  rerender();
  expect(result.current).toBe(first);
});

test('spaces follow the window, also where nothing else draws anew', () => {
  const row = <View.Row testID="row" paddingLeft="medium" />;
  const getPadding = () => getComputedStyle(screen.getByTestId('row')).paddingLeft;
  const draw = (width: number) => (
    <SafeAreaFrameContext value={{ x: 0, y: 0, width, height: 667 }}>{row}</SafeAreaFrameContext>
  );
  const { rerender } = render(draw(375));
  expect(getPadding()).toBe('16px');
  updateStyleSheetDimensions({ window: { width: 750, height: 1334 } });
  rerender(draw(750));
  expect(getPadding()).toBe('32px');
  updateStyleSheetDimensions({ window: { width: 375, height: 667 } });
});

test('a row passes touches on as asked and a divider is as thick as asked', () => {
  render(
    <>
      <View.Row testID="row" pointerEvents="none" />
      <View.Divider testID="divider" orientation="vertical" size="small" style={{ width: 9 }} />
    </>,
  );
  expect(getComputedStyle(screen.getByTestId('row')).pointerEvents).toBe('none');
  expect(getComputedStyle(screen.getByTestId('divider')).width).toBe('4px');
});
