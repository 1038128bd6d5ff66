import { act, render } from '@testing-library/react';
import type { ReactNode } from 'react';
import { SafeAreaProvider, useSafeAreaFrame } from 'react-native-safe-area-context';
import { scale, verticalScale } from '@/components/theme';
import { SafeAreaFrameBridge } from './SafeAreaFrameBridge';

function turnTo(width: number, height: number) {
  const page = document.documentElement;
  Object.defineProperties(page, {
    offsetWidth: { value: width, configurable: true },
    offsetHeight: { value: height, configurable: true },
  });
  act(() => void window.dispatchEvent(new Event('resize')));
}

function openBridge(children?: ReactNode) {
  const initialMetrics = {
    frame: { x: 0, y: 0, width: 390, height: 844 },
    insets: { top: 0, right: 0, bottom: 0, left: 0 },
  };
  render(
    <SafeAreaProvider initialMetrics={initialMetrics}>
      <SafeAreaFrameBridge>{children}</SafeAreaFrameBridge>
    </SafeAreaProvider>,
  );
}

test('a turned device keeps the sizes that it has upright', () => {
  openBridge();
  turnTo(390, 844);
  const upright = [scale(100), verticalScale(100)];
  turnTo(844, 390);
  expect([scale(100), verticalScale(100)]).toEqual(upright);
  turnTo(390, 667);
  expect(verticalScale(100)).toBe(100);
});

const sizes: number[] = [];
function Box() {
  useSafeAreaFrame();
  sizes.push(scale(100));
  return null;
}

test('who draws anew for another window already has its horizontal sizes', () => {
  openBridge(<Box />);
  turnTo(780, 844);
  turnTo(390, 844);
  expect(sizes.slice(-2)).toEqual([2 * scale(100), scale(100)]);
});
