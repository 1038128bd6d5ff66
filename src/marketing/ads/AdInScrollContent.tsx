export interface AdInScrollContentProps {
  adCode: string;
  adSizes: string[];
  loadTimeout: number;
  lazyLoadViewports?: number;
  enabled: boolean;
}

/** A banner between the rows of a list. As long as no banner can load, it takes no room. */
export function AdInScrollContent(_props: AdInScrollContentProps) {
  return null;
}
