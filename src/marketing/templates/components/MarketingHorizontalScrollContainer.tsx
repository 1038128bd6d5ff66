import { ScrollView, type ScrollViewProps } from '@/components';
import { isPlainObject } from '@/utils/objects';
import { useRenderer } from '../MarketingContext';
import type { TemplateProps } from './TemplateProps';

interface Props extends TemplateProps {
  additionalProps?: ScrollViewProps;
}

export function MarketingHorizontalScrollContainer({ additionalProps, style, children }: Props) {
  const [{ onScroll }] = useRenderer();
  return (
    <ScrollView
      isAnimated
      horizontal
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      topColor={undefined}
      style={style}
      onScroll={onScroll}
      {...(isPlainObject(additionalProps) && additionalProps)}
    >
      {children}
    </ScrollView>
  );
}
