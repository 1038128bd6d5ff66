import clamp from 'lodash/clamp';
import { type ReactNode, useContext } from 'react';
import { StyleSheet } from 'react-native';
import { scaleParser, View } from '@/components';
import { Content } from '../templates/Content';
import { MarketingContext } from '../templates/MarketingContext';
import type { MarketingPageContent } from '../types';
import type { MarketingInlineProps } from './MarketingInlineProps';
import { useMarketingTracking } from './useMarketingTracking';
import { VisibilitySensor } from './VisibilitySensor';

interface Props extends Omit<MarketingInlineProps, 'onVisibilityChange' | 'placeholder'> {
  screenType: string;
  page: MarketingPageContent;
}

const WIDEST_MARGIN = 100;

/** Never over what stands beside the spot, nor so wide that it pushes that away. */
const toMargin = (value: unknown) =>
  typeof value === 'string' ? clamp(Number(scaleParser(value)) || 0, 0, WIDEST_MARGIN) : undefined;

const styles = StyleSheet.create({
  // A sponsor stays in its place. The transform also holds what browsers would fix to the window.
  spot: { maxWidth: '100%', maxHeight: 600, overflow: 'hidden', transform: [{ translateY: 0 }] },
});

function SponsorSpot({ page, screenType, config, children, ...modes }: Props & { children: ReactNode }) {
  const { handleVisibilityChange } = useMarketingTracking({ screenType });
  const { marginTop, marginBottom } = page.params ?? {};
  const { bufferTop, bufferBottom } = config?.visibilitySensorConfig ?? {};
  return (
    <View.Column
      style={[styles.spot, { marginTop: toMargin(marginTop), marginBottom: toMargin(marginBottom) }]}
    >
      <VisibilitySensor
        bufferTop={bufferTop}
        bufferBottom={bufferBottom}
        onChange={handleVisibilityChange}
        onMountAdTracking={modes.onMountAdTracking || config?.onMountAdTracking}
        onFocusAdTracking={modes.onFocusAdTracking || config?.onFocusAdTracking}
      >
        {children}
      </VisibilitySensor>
    </View.Column>
  );
}

/** What a slot draws once it has a page. It loads then, and the renderer with it. */
export function InlineContent(props: Props) {
  const { page, params, containerDimensions, scaleFactor, isAd, config } = props;
  const [surroundings] = useContext(MarketingContext);
  const content = (
    <Content
      {...page}
      params={{ ...page.params, ...params, ...surroundings?.params }}
      containerDimensions={containerDimensions}
      scaleFactor={scaleFactor}
    />
  );
  return isAd || config?.isAd ? <SponsorSpot {...props}>{content}</SponsorSpot> : content;
}
