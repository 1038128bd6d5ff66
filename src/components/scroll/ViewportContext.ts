import { createContext } from 'react';

/** Parts of a scroll view that lie under something else, such as a header. */
export interface ViewportConfig {
  bufferTop?: number;
  bufferBottom?: number;
}

export interface Viewport {
  scrollY: number;
  viewportHeight: number;
  viewportTop: number;
  viewportBottom: number;
  viewportConfig: ViewportConfig;
  registerScroll(y: number): void;
  registerLayout(layout: { y: number; height: number }): void;
}

/** The visible part of the nearest scroll view that publishes it. */
export const ViewportContext = createContext<Viewport>({
  scrollY: 0,
  viewportHeight: 0,
  viewportTop: 0,
  viewportBottom: 0,
  viewportConfig: {},
  registerScroll() {},
  registerLayout() {},
});
