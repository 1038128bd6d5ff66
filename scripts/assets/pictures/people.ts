/*
 * Draws people as SVG markup from a look (colours, hat, hair, pack) and a pose. The origin lies on
 * the ground between the feet and y grows downwards, so body parts have negative y and a caller
 * places a figure by its foot. Standing and sitting figures share one head, and the ready-made
 * poses and looks are plain data that callers pass in or spread into variants.
 */
import { ink } from './ink';
import { shadow } from './nature';
import { at, circle, group, path, rect, stroke } from './svg';

type Point = [number, number];

/**
 * Whatever is left out gets a default from the function that draws the figure, and those defaults
 * differ between standing and sitting. The sitting figure ignores pack.
 */
export interface Look {
  skin?: string;
  hair?: string;
  shirt?: string;
  sleeve?: string;
  trousers?: string;
  hat?: 'beanie' | 'brim' | 'none';
  longHair?: boolean;
  pack?: boolean;
}

/** Elbow and hand of each arm, left arm first. */
export type Arms = [[Point, Point], [Point, Point]];

/**
 * Left means the left of the picture, where x is negative. The check with satisfies keeps the pose
 * names known to callers and the points as pairs.
 */
export const arms = {
  down: [
    [
      [-14, -58],
      [-13, -44],
    ],
    [
      [14, -58],
      [13, -44],
    ],
  ],
  up: [
    [
      [-20, -78],
      [-17, -98],
    ],
    [
      [20, -78],
      [17, -98],
    ],
  ],
  wave: [
    [
      [-14, -58],
      [-13, -44],
    ],
    [
      [21, -74],
      [22, -94],
    ],
  ],
  hold: [
    [
      [-15, -58],
      [0, -57],
    ],
    [
      [15, -58],
      [4, -60],
    ],
  ],
  reach: [
    [
      [-14, -58],
      [-13, -44],
    ],
    [
      [18, -64],
      [33, -70],
    ],
  ],
} satisfies Record<string, Arms>;

/**
 * The elbow is the control point of the curve, so the arm bends towards it without touching it.
 * For the right arm of `up`, from (10.5, -70.5) by (20, -78) to (17, -98), the middle lies near
 * (16.9, -81.1).
 */
const limb = (from: Point, [joint, end]: [Point, Point], color: string, width: number) =>
  stroke(`M${from.join(' ')}Q${joint.join(' ')} ${end.join(' ')}`, color, width);

/** Somebody standing, 100 high, facing us. `held` is drawn over the body and under the hands. */
export function person(look: Look = {}, pose: Arms = arms.down, held = ''): string {
  // The sleeve falls back to the shirt, so shirt has to be unpacked first.
  const { shirt = ink.baseTerracotta, sleeve = shirt, trousers = ink.night } = look;
  const skin = look.skin ?? ink.skinLight;
  const [left, right] = pose;
  return group(
    at(0, 0, shadow(20)),
    look.pack ? rect(-17, -78, 34, 34, ink.wood, 8) : '',
    stroke('M-5.5 -42L-6.5 -4', trousers, 9.5),
    stroke('M5.5 -42L6.5 -4', trousers, 9.5),
    path('M-12 0Q-12 -6 -6 -6H-2V0z', ink.woodDark),
    path('M12 0Q12 -6 6 -6H2V0z', ink.woodDark),
    path('M-12 -70Q-11 -77 -4 -77H4Q11 -77 12 -70L11 -40H-11z', shirt),
    rect(-3.5, -82, 7, 8, skin, 3),
    head(look, skin),
    look.pack ? stroke('M-8 -76V-52M8 -76V-52', ink.woodDark, 2.5) : '',
    held,
    limb([-10.5, -70.5], left, sleeve, 7),
    limb([10.5, -70.5], right, sleeve, 7),
    circle(left[1][0], left[1][1], 4, skin),
    circle(right[1][0], right[1][1], 4, skin),
  );
}

/** The head alone, its middle at (0, -89). */
export function head({ hair = ink.baseBrown, hat = 'none', longHair = false }: Look, skin: string): string {
  // Bare hair counts as a hat here, so under a beanie or brim the hair colour shows only with
  // longHair.
  const hats = {
    none: path('M-9.5 -88Q-10.5 -100 0 -100Q10.5 -100 9.5 -88Q7 -93 2 -94.5Q-4 -93 -9.5 -88z', hair),
    beanie: group(
      path('M-9.5 -91Q-9 -102 0 -102Q9 -102 9.5 -91z', ink.pine),
      rect(-10.5, -94, 21, 5, ink.pineDark, 2),
      circle(0, -103, 3.4, ink.cream),
    ),
    brim: group(
      path('M-8 -92Q-8 -103 0 -103Q8 -103 8 -92z', ink.sand),
      rect(-15, -94, 30, 3.5, ink.wood, 1.7),
    ),
  };
  // Long hair goes behind the face but covers the neck that person() has drawn, so the neck is
  // painted again on top.
  return group(
    longHair ? path('M-10 -92Q-10 -100 0 -100Q10 -100 10 -92L11.5 -74Q0 -70 -11.5 -74z', hair) : '',
    longHair ? rect(-3.5, -82, 7, 8, skin, 3) : '',
    circle(0, -89, 9, skin),
    hats[hat],
    circle(-3.2, -88, 1, ink.baseBrown),
    circle(3.2, -88, 1, ink.baseBrown),
    stroke('M-2.8 -84.5Q0 -82.5 2.8 -84.5', ink.baseBrown, 1),
  );
}

/** Somebody sitting on the ground, seen from the side and facing right, 62 high. */
export function sitting(look: Look = {}, hand: Point = [20, -28]): string {
  const { shirt = ink.accentsTeal, trousers = ink.night, skin = ink.skinTan } = look;
  // Moving the head down by 47 brings its middle from y = -89 to -42, just above the shoulders.
  return group(
    at(8, 0, shadow(30)),
    stroke('M-6 -6L16 -20L24 -4', trousers, 9.5),
    path('M21 0Q21 -6 25 -6H30Q34 -4 34 0z', ink.woodDark),
    path('M-13 -1Q-15 -28 -7 -36Q0 -40 5 -34Q8 -20 5 -1z', shirt),
    at(0, 47, head(look, skin)),
    stroke(`M-1 -31Q4 -17 ${hand.join(' ')}`, look.sleeve ?? ink.pine, 7),
    circle(hand[0], hand[1], 4, skin),
  );
}

export const looks = {
  hiker: {
    shirt: ink.baseTerracotta,
    sleeve: ink.coralDark,
    hat: 'beanie',
    skin: ink.skinLight,
    trousers: ink.night,
  },
  ranger: {
    shirt: ink.accentsTeal,
    sleeve: ink.pine,
    hat: 'brim',
    skin: ink.skinDark,
    trousers: ink.woodDark,
  },
  traveller: {
    shirt: ink.accentsGold,
    sleeve: ink.baseOrange,
    longHair: true,
    hair: '#5a3a28',
    skin: ink.skinTan,
    trousers: ink.pineDark,
  },
} satisfies Record<string, Look>;
