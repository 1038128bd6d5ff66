import { ink } from './ink';
import { at, circle, curve, ellipse, fade, group, path, rect, stroke } from './svg';

export interface TreeInk {
  light: string;
  dark: string;
}

export const dayTree = { light: ink.pine, dark: ink.pineDark };
export const farTree = { light: ink.leaf, dark: '#5ba27e' };
export const nightTree = { light: ink.forest, dark: ink.forestDark };

/** 60 wide, 100 high. */
export function pine({ light, dark }: TreeInk = dayTree): string {
  const half = (side: number) =>
    `M0 -100L${side * 15} -72L${side * 9} -72L${side * 22} -46L${side * 14} -46L${side * 29} -12L0 -12z`;
  return group(
    rect(-3.5, -14, 7, 14, ink.woodDark, 1),
    // The dark half runs under the light one, so that no seam shows between them.
    path(half(1), dark, `stroke="${dark}" stroke-width="0.6"`),
    path(half(-1), light),
  );
}

/** Pines of uneven height, each given as [x, height]; the line of the ground is y = 0. */
export const pines = (trees: [number, number][], tone?: TreeInk) =>
  group(...trees.map(([x, height]) => at(x, 0, pine(tone), height / 100)));

/** A snow-capped peak, 200 wide and 100 high. */
export const peak = (light: string, dark: string, snow: string = ink.baseWhite) =>
  group(
    path('M-100 0L0 -100L100 0z', dark),
    path('M-100 0L0 -100L-12 -62L8 -40L-8 0z', light),
    path('M0 -100L-27 -73L-14 -66L-5 -76L6 -64L15 -72L27 -73z', snow),
  );

/** Ground with a rolling edge through the points, filled down to `bottom`. */
export const ground = (points: [number, number][], bottom: number, fill: string) =>
  path(`${curve(points)}L${points[points.length - 1][0]} ${bottom}L${points[0][0]} ${bottom}z`, fill);

/** 60 wide, its flat foot at y = 0. */
export const cloud = (fill: string = ink.baseWhite) =>
  path('M-24 0a10 10 0 0 1 -1 -20a15 15 0 0 1 28 -7a11 11 0 0 1 17 8a9.6 9.6 0 0 1 4 19z', fill);

export const sun = (r: number) =>
  group(fade(0.25, circle(0, 0, r * 1.6, ink.accentsGold)), circle(0, 0, r, ink.accentsGold));

export const moon = (r: number, fill: string = ink.cream) =>
  path(
    `M${r * 0.35} ${-r * 0.94}A${r} ${r} 0 1 0 ${r * 0.94} ${r * 0.35}A${r * 0.82} ${r * 0.82} 0 0 1 ${r * 0.35} ${-r * 0.94}z`,
    fill,
  );

export const stars = (places: [number, number][], fill: string = ink.cream) =>
  group(
    ...places.map(([x, y], i) =>
      i % 3 === 0 ? at(x, y, sparkle(fill), 0.35) : circle(x, y, i % 2 ? 1 : 1.5, fill),
    ),
  );

/** A four-pointed star, 20 across. */
export const sparkle = (fill: string = ink.accentsGold) =>
  path('M0 -10Q1.5 -1.5 10 0Q1.5 1.5 0 10Q-1.5 1.5 -10 0Q-1.5 -1.5 0 -10z', fill);

export const bush = (fill: string = ink.pine) =>
  path('M-22 0a10 10 0 0 1 6 -15a13 13 0 0 1 23 -4a10 10 0 0 1 13 10a7 7 0 0 1 2 9z', fill);

export const grass = (fill: string = ink.pineDark) =>
  stroke('M-5 0Q-6 -6 -9 -9M0 0V-11M5 0Q6 -5 9 -8', fill, 2);

export const rock = () =>
  group(
    path('M-16 0L-12 -10L-2 -14L10 -9L16 0z', ink.baseGrayMedium),
    path('M-2 -14L10 -9L16 0H2z', '#a4abb4'),
  );

export const shadow = (rx: number, color: string = ink.forestDark) =>
  fade(0.18, ellipse(0, 0, rx, rx * 0.1, color));
