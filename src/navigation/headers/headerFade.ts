export interface HeaderMeasures {
  /** Height of the element at the top of the content that the header lies over. */
  subHeader: number;
  /** Height of the content's own title. */
  title: number;
  header: number;
}

/** A value that changes from one bound to the other while the content scrolls from `start` to `end`. */
export interface Fade {
  from: number;
  to: number;
  start: number;
  end: number;
}

const fade = (from: number, to: number, start: number, end: number): Fade => ({ from, to, start, end });

/** How far the content scrolls until the header is opaque. */
export function getFadeDistance({ subHeader, title, header }: HeaderMeasures): number {
  if (subHeader > 0) return subHeader >= header ? subHeader - header : subHeader;
  return Math.max(title, 0);
}

/**
 * What each layer of the header does as the content scrolls. Until the screen has measured something the header
 * is opaque, without the backdrops that its buttons have over a picture.
 */
export function getHeaderFades(measures: HeaderMeasures, hidesRightItem: boolean) {
  const distance = getFadeDistance(measures);
  const isMeasured = measures.subHeader + measures.title !== 0;
  const hidden = isMeasured ? 0 : 1;
  const titleAt = measures.title + (measures.subHeader > 0 ? distance : 0);
  const end = distance || 1;
  return {
    underlay: fade(0, 1, 0, end),
    underlayMove: fade(0, -measures.subHeader, 0, measures.subHeader || 1),
    background: fade(hidden, 1, distance - 1, distance),
    title: fade(hidden, 1, titleAt - 1, titleAt),
    backdrop: fade(isMeasured ? 1 : 0, 0, 0, end),
    solidIcon: fade(hidden, 1, 0, end),
    rightItem: fade(hidesRightItem ? 0 : 1, 1, 0, end),
  };
}
