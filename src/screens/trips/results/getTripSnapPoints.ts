import { scaleParser, standardsParser } from '@/components';

interface Heights {
  windowHeight: number;
  /** Of the part of the window below the screen's content. */
  footerHeight: number;
  /** Of the bar over the map. */
  barHeight: number;
  /** 0 until it is measured. */
  sheetHeaderHeight: number;
}

/** Closed, the sheet shows the trip's highlights; the button below them stays hidden. */
export function getStopSnapPoints(
  { windowHeight, footerHeight, barHeight, sheetHeaderHeight }: Heights,
  hasButton: boolean,
) {
  const closed = sheetHeaderHeight + footerHeight + standardsParser('mediumLarge', true);
  return [
    Math.max(1, closed - (hasButton ? scaleParser('60@vs') : 0)),
    windowHeight - barHeight - scaleParser('10@vs'),
  ];
}

/** Without results there is little to show. Open, the sheet leaves room for the search field. */
export function getSearchSnapPoints(
  { windowHeight, footerHeight, barHeight, sheetHeaderHeight }: Heights,
  resultCount: number | null,
) {
  const room = windowHeight - barHeight;
  return [
    sheetHeaderHeight + footerHeight,
    resultCount ? room - scaleParser('60@vs') : room / 4 + footerHeight,
  ];
}
