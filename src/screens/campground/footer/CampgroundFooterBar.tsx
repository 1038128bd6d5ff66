import type { LayoutChangeEvent } from 'react-native';
import { useMountEffect } from '@/components';
import type { PlaceDetails } from '../details/useCampground';

export interface FooterAdConfig {
  isGAMAdLoadFinished: boolean;
  hasGAMAdSpaceFilled: boolean;
  onLoadFinished(): void;
  onAdSpaceFilled(): void;
  customTargeting: Record<string, string | null | undefined>;
  manualImpressionConfig: { enabled: boolean; adSpotIsVisible: boolean };
}

interface Props {
  location: PlaceDetails;
  onLayout(event: LayoutChangeEvent): void;
  /** Not there on a page that is a modal itself. */
  contactToCamp?(): void;
  gamAdConfig: FooterAdConfig;
}

export function CampgroundFooterBar({ gamAdConfig }: Props) {
  useMountEffect(gamAdConfig.onLoadFinished);
  return null;
}
