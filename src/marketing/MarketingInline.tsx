export interface MarketingInlineProps {
  screenType: string;
  /** Fills the placeholders of the page. */
  params?: Record<string, unknown>;
  /** Counts as an ad. */
  isAd?: boolean;
  /** Reports the ad as shown when it mounts. */
  onMountAdTracking?: boolean;
  /** Reports the ad as shown each time its screen comes to the front. */
  onFocusAdTracking?: boolean;
}

/** The slot of a marketing page inside a screen. As long as no page ships, it takes no room. */
export function MarketingInline(_props: MarketingInlineProps) {
  return null;
}
