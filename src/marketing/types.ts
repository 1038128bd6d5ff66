type Values = Record<string, unknown>;

/** One node of a template document. Documents come from outside: nothing in them may be relied upon. */
export interface MarketingItem {
  /** A name of the component table. */
  component?: string;
  config?: Values;
  /** Style properties in the scaled style notation, such as "8@s" or "$colors-baseBrown". */
  style?: Values;
  content?: MarketingItems;
  /** Further inputs of the component. */
  [input: string]: unknown;
}

export interface MarketingItems {
  items?: MarketingItem[];
  /** Stands in for what an item doesn't say itself. */
  defaults?: MarketingItem;
}

/** What the marketing screen hands to its animated header. */
export interface MarketingHeader {
  type?: 'DEFAULT' | 'TRANSPARENT' | 'TRANSPARENT_NEUTRAL_CLOSE';
  title?: string;
  hideShadow?: boolean;
  leftBack?: boolean;
  rightClose?: boolean;
}

export interface MarketingDocument extends MarketingItems {
  header?: MarketingHeader;
  params?: Values;
}

/** A document under its own key of the remote configuration. */
export interface MarketingTemplate {
  id: string;
  template: true;
  content: MarketingDocument;
}

export interface MarketingPageMetadata {
  pageID: string;
  pageVariant?: string;
  templateID?: string;
  templateVariant?: string;
  /** JSON text. */
  pageParams?: string;
  audience: MarketingAudience;
}

/** A page's document, ready to be drawn. */
export interface MarketingPageContent extends MarketingDocument {
  metadata?: MarketingPageMetadata;
}

export type MarketingAudience = 'anonymous' | 'orvoUser';

/** An entry of the page catalogue: what to show, where, to whom and after which analytics message. */
export interface MarketingPage {
  id: string;
  /** Absent: everyone. Empty: nobody. */
  audience?: MarketingAudience[];
  /** The name of the display that shows the page. */
  screenType?: string;
  /** The key of a template, several to change by the day of the week, or the document itself. */
  content?: string | (string | MarketingDocument)[] | MarketingDocument;
  params?: Values;
  /** The message that triggers the page, in snake case. */
  event?: string;
  /** How often each of these messages must have been sent since the start. */
  requiredEvents?: Record<string, number>;
  minDaysBetweenDisplay?: number;
  singleDisplayPerSession?: true;
  camperType?: string[];
  /** For the editors of the catalogue. */
  notes?: string;
  template?: true;
}

/** A place that can show marketing content. */
export interface MarketingDisplay {
  setContent: (content: MarketingPageContent) => void;
  /** Absent where what was shown stays. */
  clearContent?: () => void;
}
