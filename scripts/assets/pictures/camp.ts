import { flame, lanternFrame } from '../icons/brandMark';
import { ink } from './ink';
import { shadow } from './nature';
import { at, circle, fade, group, path, rect, stroke } from './svg';

/** An A-frame tent seen from the front left, 130 wide and 76 high. */
export function tent({
  light = ink.accentsGold as string,
  dark = ink.baseOrange as string,
  lit = false,
} = {}): string {
  const inside = lit ? ink.cream : ink.baseBrown;
  return group(
    at(2, 0, shadow(72)),
    stroke('M-4 -76L-1 -82M-4 -76L-8 -82', ink.woodDark, 2.5),
    stroke('M64 -5L74 0M-56 -4L-66 0', ink.woodDark, 1.5),
    path('M-5 -77L42 -68L66 0H26z', dark),
    path('M-5 -77L-58 0H28z', light),
    path('M-5 -62L-28 0H10z', inside),
    lit ? path('M-6 -34L-20 0H4z', ink.accentsGold) : '',
    path('M-5 -62L10 0H20L-2 -68z', dark),
    path('M-5 -62L-28 0H-36L-8 -68z', ink.cream),
  );
}

/** A small fire, 60 wide and 62 high. */
export const campfire = () =>
  group(
    fade(0.22, circle(0, -20, 38, ink.accentsGold)),
    at(0, 2, shadow(34)),
    path(
      'M2 -62C6 -46 22 -38 20 -20C19 -8 10 -3 0 -3C-11 -3 -20 -9 -20 -21C-20 -31 -13 -36 -11 -44C-7 -41 -5 -38 -4 -34C0 -42 3 -50 2 -62z',
      ink.strongRed,
    ),
    path(
      'M1 -46C4 -35 15 -30 13.5 -17C12.5 -8 7 -4 0 -4C-8 -4 -13 -9 -13 -17C-13 -24 -8 -27 -6 -33C-4 -30 -3 -28 -2 -25C1 -31 2 -38 1 -46z',
      ink.baseOrange,
    ),
    path(
      'M0 -30C2 -23 8 -20 7.5 -12.5C7 -7 4 -4 0 -4C-5 -4 -7.5 -8 -7.5 -12C-7.5 -18 -1 -21 0 -30z',
      ink.accentsGold,
    ),
    stroke('M-26 -1L22 -9', ink.woodDark, 7),
    stroke('M26 -1L-22 -9', ink.wood, 7),
    circle(26, -1, 3.5, ink.sand),
    circle(-26, -1, 3.5, ink.sand),
  );

/** The brand mark in colour, 26 wide and 48 high. */
export const lantern = (frame: string = ink.baseBrown, glass: string = ink.accentsGold) =>
  at(
    -24,
    -47.2,
    group(
      circle(12, 13, 6.5, glass),
      path(flame().pathData, ink.strongRed),
      path(lanternFrame().pathData, frame),
    ),
    2,
  );

/** A motor home, 150 wide and 72 high, driving to the right. */
export function rv({ stripe = ink.baseTerracotta as string } = {}): string {
  const window = (x: number, w: number) =>
    group(
      rect(x, -54, w, 17, ink.nightLight, 3),
      path(`M${x + 3} -51h${w * 0.4}l-7 11h${-w * 0.4 + 7}z`, ink.nightGlow),
    );
  return group(
    at(0, 1, shadow(82)),
    path('M-74 -66Q-74 -72 -68 -72H42Q50 -72 54 -66L58 -55L66 -36Q75 -34 75 -26V-12H-74z', ink.cream),
    path('M-74 -28H75V-12H-74z', stripe),
    path('M-74 -33H68L71 -30V-28H-74z', ink.accentsGold),
    rect(-58, -77, 22, 6, ink.baseGrayMedium, 2),
    path('M34 -72H42Q50 -72 54 -66L58 -55H34z', stripe),
    path('M40 -51H55L62 -35H40z', ink.nightLight),
    path('M43 -48H49L45 -38H43z', ink.nightGlow),
    window(-66, 26),
    rect(-32, -56, 19, 42, ink.sand, 2),
    rect(-28, -52, 11, 13, ink.nightLight, 2),
    window(-5, 30),
    rect(69, -26, 6, 6, ink.accentsGold, 2),
    wheel(-46),
    wheel(46),
  );
}

const wheel = (x: number, r = 11) =>
  group(
    circle(x, -r, r, ink.baseBrown),
    circle(x, -r, r * 0.5, ink.baseTint),
    circle(x, -r, r * 0.18, ink.baseBrown),
  );

/** A rounded trailer, 110 wide and 62 high, its hitch to the right. */
export const trailer = () =>
  group(
    at(0, 1, shadow(58)),
    stroke('M44 -14H62V-6', ink.baseGray, 4),
    path('M-48 -12V-36Q-48 -62 -20 -62H16Q44 -62 46 -34V-12z', ink.cream),
    path('M-48 -28H46V-12H-48z', ink.accentsTeal),
    rect(-38, -49, 22, 15, ink.nightLight, 4),
    rect(16, -49, 20, 15, ink.nightLight, 4),
    rect(-9, -51, 17, 39, ink.sand, 3),
    wheel(-24),
  );

/** A small car, 96 wide and 44 high, driving to the right. */
export function car({ paint = ink.accentsTeal as string, dark = ink.pine as string } = {}): string {
  return group(
    at(0, 1, shadow(52)),
    path(
      'M-47 -10V-24Q-46 -28 -42 -28L-34 -43Q-32 -46 -28 -46H8Q12 -46 15 -43L28 -28Q47 -26 48 -18V-10z',
      paint,
    ),
    path('M-47 -17H48V-10H-47z', dark),
    path('M-34 -28L-27 -41H-9V-28z', ink.cream),
    path('M-5 -28V-41H7L19 -28z', ink.cream),
    rect(42, -23, 6, 5, ink.accentsGold, 2),
    wheel(-27, 10),
    wheel(28, 10),
  );
}

/** 84 wide, 34 high. */
export const picnicTable = () =>
  group(
    stroke('M-20 -30L-30 0M20 -30L30 0', ink.woodDark, 5),
    rect(-42, -17, 84, 5, ink.woodDark, 2),
    rect(-34, -35, 68, 7, ink.wood, 2),
  );

/** A wooden post with boards; each points right, or left when its length is negative. */
export const signpost = (boards: number[] = [34, -30], height = 70) =>
  group(
    rect(-3, -height, 6, height, ink.woodDark, 2),
    ...boards.map((length, i) => {
      const y = -height + 6 + i * 20;
      const tip = Math.sign(length);
      return path(
        `M${-tip * 12} ${y}H${length - tip * 8}L${length} ${y + 7}L${length - tip * 8} ${y + 14}H${-tip * 12}z`,
        i % 2 ? ink.sand : ink.wood,
      );
    }),
  );
