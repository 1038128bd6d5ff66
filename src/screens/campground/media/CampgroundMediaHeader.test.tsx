import { SafeAreaFrameContext } from 'react-native-safe-area-context';
import { renderKit } from '@/components/testing/renderKit';
import { CampgroundMediaHeader } from './CampgroundMediaHeader';

test('photos keep their room while none of them can be shown', () => {
  const getHeight = (hasMedia: boolean) => {
    const { container } = renderKit(
      <SafeAreaFrameContext value={{ x: 0, y: 0, width: 375, height: 1000 }}>
        <CampgroundMediaHeader hasMedia={hasMedia} isInstant={false} media={[]} />
      </SafeAreaFrameContext>,
    );
    const boxes = [...container.querySelectorAll<HTMLElement>('div')];
    return Math.max(...boxes.map(({ style }) => Number.parseFloat(style.height) || 0));
  };
  expect(getHeight(true)).toBe(350);
  expect(getHeight(false)).toBeLessThan(100);
});
