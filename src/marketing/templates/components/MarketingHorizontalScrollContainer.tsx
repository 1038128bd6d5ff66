/*
 * Scrolls its children sideways and reports the scrolling to the renderer's `onScroll`. The
 * document may add scroll view settings of its own.
 */
import pickBy from 'lodash/pickBy';
import { ScrollView, type ScrollViewProps } from '@/components';
import { isPlainObject } from '@/utils/objects';
import { useRenderer } from '../MarketingContext';
import type { TemplateProps } from './TemplateProps';

interface Props extends TemplateProps {
  /**
   * Spread last, so these override the defaults above them, such as the hidden indicator. Names
   * like `onScroll` or `renderItem` are filtered out first, which keeps the renderer's handler in
   * place.
   */
  additionalProps?: ScrollViewProps;
}

// A document holds no functions: where one is due, anything else would fail at the first scroll.
const isPlainSetting = (_: unknown, name: string) => !/^(on|render)[A-Z]|[rR]ef$/.test(name);

export function MarketingHorizontalScrollContainer({ additionalProps, style, children }: Props) {
  const [{ onScroll }] = useRenderer();
  return (
    <ScrollView
      isAnimated
      horizontal
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      style={style}
      onScroll={onScroll}
      {...(isPlainObject(additionalProps) && pickBy(additionalProps, isPlainSetting))}
    >
      {children}
    </ScrollView>
  );
}
