import { View } from '@/components';
import { PreviewText } from '@/components/previewText/PreviewText';
import { MarketingInline } from '@/marketing/MarketingInline';
import { useCampground } from './useCampground';

const AI_LINES = 5;
const LINES = 8;

/** The first lines about the place; the rest is one press away. */
export function DetailsDescription({ onReadMore }: { onReadMore(): void }) {
  const { aiDescription, description } = useCampground();
  if (!aiDescription && !description) return null;
  return (
    <View.Column marginBottom="mediumLarge">
      {aiDescription && <MarketingInline screenType="marketingAdSpotTwelve" isAd />}
      <PreviewText
        body={aiDescription || description || ''}
        numCollapsedLines={aiDescription ? AI_LINES : LINES}
        expandable
        openDescriptionDrawer={onReadMore}
      />
    </View.Column>
  );
}
