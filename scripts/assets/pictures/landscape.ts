/*
 * Builds the scenery behind the pictures as SVG markup, painted from back to front. The time of
 * day picks a set of colours and a light in the sky, while hills, peaks and trees keep the same
 * places. Positions are fractions of w and h, so the scene fits any format. The outlined variant
 * cuts that scene to a rounded shape, and callers paint their own figures over the result.
 */
import { ink } from './ink';
import {
  cloud,
  dayTree,
  farTree,
  ground,
  moon,
  nightTree,
  peak,
  pines,
  stars,
  sun,
  type TreeInk,
} from './nature';
import { at, clip, curve, ellipse, group, rect } from './svg';

export type Time = 'day' | 'dusk' | 'night';

interface TimeInk {
  sky: string;
  glow: string;
  /**
   * Spread straight into peak(), so the order has to match its parameters.
   */
  peaks: [light: string, dark: string, snow: string];
  farHill: string;
  farTrees: TreeInk;
  hill: string;
  trees: TreeInk;
  ground: string;
}

const times: Record<Time, TimeInk> = {
  day: {
    sky: ink.mist,
    glow: ink.successGreen,
    peaks: ['#b9d4cf', '#9fc2bd', ink.baseWhite],
    farHill: ink.sage,
    farTrees: farTree,
    hill: ink.leaf,
    trees: dayTree,
    ground: '#84c3a0',
  },
  dusk: {
    sky: ink.peach,
    glow: ink.sand,
    peaks: ['#e08f6c', '#cb7459', ink.cream],
    farHill: '#7fa48b',
    farTrees: { light: '#5f9480', dark: '#4b8371' },
    hill: '#5b9a80',
    trees: dayTree,
    ground: '#4a8a76',
  },
  night: {
    sky: ink.night,
    glow: ink.nightLight,
    peaks: [ink.nightGlow, ink.nightLight, ink.baseGrayMedium],
    farHill: '#33564f',
    farTrees: { light: '#2b5148', dark: '#24453e' },
    hill: ink.pineDark,
    trees: nightTree,
    ground: '#2a5f50',
  },
};

/**
 * Mountains, hills and trees filling w x h from the top left corner. Things stand well on the ground from
 * about 0.8 h down.
 */
export function landscape(w: number, h: number, time: Time): string {
  const tone = times[time];
  // Things drawn at a fixed size follow the height alone, so a wider picture spaces them out
  // without stretching them. At h = 300 the factor is 1.5 and the day sun gets a radius of 22.5.
  const size = h / 200;
  // The stars take their places from w and h but are not scaled by size, so they stay equally
  // small in every picture.
  const lights = {
    day: group(
      at(w * 0.76, h * 0.24, sun(15 * size)),
      at(w * 0.34, h * 0.27, cloud(), size * 0.8),
      at(w * 0.57, h * 0.17, cloud(), size * 0.55),
    ),
    dusk: at(w * 0.66, h * 0.46, sun(24 * size)),
    night: group(
      at(w * 0.76, h * 0.22, moon(15 * size)),
      stars([
        [w * 0.12, h * 0.3],
        [w * 0.22, h * 0.14],
        [w * 0.34, h * 0.28],
        [w * 0.47, h * 0.12],
        [w * 0.58, h * 0.3],
        [w * 0.66, h * 0.1],
        [w * 0.9, h * 0.36],
        [w * 0.42, h * 0.4],
      ]),
    ),
  };
  // The order is the depth: each hill covers what was painted before it. At 200 x 200 the dusk sun
  // reaches down to y = 116, and the smaller peak, painted later, hides its lower edge.
  return group(
    rect(0, 0, w, h, tone.sky),
    ellipse(w * 0.5, h * 0.74, w * 0.62, h * 0.44, tone.glow),
    lights[time],
    at(w * 0.3, h * 0.68, peak(...tone.peaks), size * 0.82),
    at(w * 0.56, h * 0.7, peak(...tone.peaks), size * 0.56),
    ground(
      [
        [0, h * 0.58],
        [w * 0.22, h * 0.63],
        [w * 0.55, h * 0.66],
        [w * 0.8, h * 0.58],
        [w, h * 0.6],
      ],
      h,
      tone.farHill,
    ),
    at(
      w * 0.84,
      h * 0.6,
      pines(
        [
          [-26, 34],
          [-12, 44],
          [2, 36],
          [16, 48],
          [30, 38],
        ],
        tone.farTrees,
      ),
      size,
    ),
    ground(
      [
        [0, h * 0.68],
        [w * 0.25, h * 0.66],
        [w * 0.6, h * 0.74],
        [w, h * 0.66],
      ],
      h,
      tone.hill,
    ),
    at(
      w * 0.1,
      h * 0.7,
      pines(
        [
          [-20, 62],
          [14, 78],
          [34, 50],
        ],
        tone.trees,
      ),
      size,
    ),
    at(
      w * 0.92,
      h * 0.7,
      pines(
        [
          [-14, 58],
          [10, 80],
        ],
        tone.trees,
      ),
      size,
    ),
    ground(
      [
        [0, h * 0.78],
        [w * 0.3, h * 0.75],
        [w * 0.7, h * 0.77],
        [w, h * 0.75],
      ],
      h,
      tone.ground,
    ),
  );
}

/** A landscape in the soft, uneven outline that the app's pictures share. */
export function vignette(w: number, h: number, time: Time, behind = ''): string {
  // Clockwise from the top middle, keeping 2 to 5 percent clear of the edges.
  const outline = curve(
    [
      [w * 0.5, h * 0.03],
      [w * 0.78, h * 0.08],
      [w * 0.95, h * 0.34],
      [w * 0.98, h * 0.68],
      [w * 0.86, h * 0.92],
      [w * 0.5, h * 0.96],
      [w * 0.14, h * 0.93],
      [w * 0.02, h * 0.7],
      [w * 0.06, h * 0.34],
      [w * 0.24, h * 0.08],
    ],
    true,
  );
  // Despite its name, `behind` is painted over the landscape; it is cut by the outline, unlike
  // what callers add afterwards.
  return clip(outline, group(landscape(w, h, time), behind));
}
