import { type ColorToken, ScrollView, useInsets, ViewportScrollView } from '@/components';
import { isIos } from '@/utils/platform';
import { useRenderer } from '../MarketingContext';
import type { TemplateProps } from './TemplateProps';

interface Config {
  /** What the content begins below. */
  topInset: 'top' | 'header' | 'none';
  topColor: ColorToken;
  bottomColor: ColorToken;
  /** Lets the slots inside know when they come into view. */
  hasAd: boolean;
}

export function MarketingScrollContainer({ config = {}, style, children }: TemplateProps<Config>) {
  const { topInset = 'header', topColor, bottomColor, hasAd } = config;
  const [{ onScroll }, , { viewportScrollViewRef }] = useRenderer();
  const { top } = useInsets();
  const props = {
    isAnimated: true,
    fullWidth: true,
    topInset,
    topColor,
    bottomColor,
    contentContainerStyle: style,
    onScroll,
    children,
  };
  if (!hasAd) return <ScrollView {...props} />;
  return (
    <ViewportScrollView
      {...props}
      ref={viewportScrollViewRef}
      // A host with a header reports the offsets through its reference.
      autoRegisterScroll={!viewportScrollViewRef}
      viewportConfig={{ bufferTop: isIos ? top : 0 }}
    />
  );
}
