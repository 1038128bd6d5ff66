import { ink } from './ink';
import { at, boxPath, circle, clip, fade, group, path, rect, stroke } from './svg';

/** A phone 60 wide and 112 high with its foot at y = 0; the screen's content is drawn from its top left, 52 x 100. */
export const phone = (screen: string) =>
  group(
    rect(-30, -112, 60, 112, ink.baseBrown, 9),
    clip(boxPath(-26, -106, 52, 100, 5), group(rect(-26, -106, 52, 100, ink.cream), at(-26, -106, screen))),
    rect(-8, -109.5, 16, 2, ink.baseGray, 1),
  );

/** A drop-shaped pin, 30 wide and 40 high, its tip at (0, 0). */
export const pin = (fill: string = ink.strongRed, dot: string = ink.baseWhite) =>
  group(path('M0 0C-4 -8 -15 -14 -15 -25A15 15 0 0 1 15 -25C15 -14 4 -8 0 0z', fill), circle(0, -25, 6, dot));

/** A folded map, 150 x 96 around (0, 0). */
export function map(content = ''): string {
  const sheet = 'M-75 -40L-25 -50L25 -40L75 -50V40L25 50L-25 40L-75 50z';
  return group(
    fade(0.16, path('M-72 56L-25 46L25 56L78 46V40L25 50L-25 40L-75 50z', ink.forestDark)),
    path(sheet, ink.mist),
    clip(
      sheet,
      group(
        path('M-75 14Q-52 4 -34 18T0 34T24 60H-75z', ink.sage),
        path('M12 -60Q18 -26 44 -24T80 -2V-60z', ink.sage),
        stroke('M-75 -20C-40 -34 -38 4 -4 0S40 26 78 16', ink.water, 8),
        path('M-25 -60V60H25V-60z', ink.forest, 'opacity="0.08"'),
      ),
    ),
    content,
  );
}

/** A dashed way along a path. */
export const route = (d: string, color: string = ink.strongRed, width = 4) =>
  stroke(d, color, width, `stroke-dasharray="0.1 ${width * 2}"`);

/** An envelope 76 x 50 around (0, 0). */
export const envelope = () =>
  group(
    rect(-38, -25, 76, 50, ink.cream, 5),
    path('M-37 22L-8 -2H8L37 22Q36 25 33 25H-33Q-36 25 -37 22z', ink.sand),
    path('M-37 -22Q-36 -25 -33 -25H33Q36 -25 37 -22L4 5Q0 8 -4 5z', ink.baseTerracotta),
  );

/** A round badge with a check, 40 across around (0, 0). */
export const check = (fill: string = ink.accentsTeal) =>
  group(
    circle(0, 0, 20, ink.baseWhite),
    circle(0, 0, 17, fill),
    stroke('M-7.5 0.5L-2 6L8 -5', ink.baseWhite, 4.5),
  );

export const plate = (fill: string, symbol: string, r = 20) =>
  group(circle(0, 0, r, ink.baseWhite), circle(0, 0, r - 3, fill), symbol);

/** A five-pointed star with soft corners, 40 across. */
export const star = (fill: string = ink.accentsGold) => {
  const corners = Array.from({ length: 10 }, (_, i) => {
    const radius = i % 2 ? 8 : 18;
    const angle = (i * Math.PI) / 5 - Math.PI / 2;
    return `${(radius * Math.cos(angle)).toFixed(2)} ${(radius * Math.sin(angle)).toFixed(2)}`;
  });
  return `<path d="M${corners.join('L')}z" fill="${fill}" stroke="${fill}" stroke-width="4" stroke-linejoin="round"/>`;
};

/** A speech bubble w x h whose tail ends at (0, 0). */
export const bubble = (w: number, h: number, fill: string = ink.baseWhite) =>
  group(path(boxPath(-w * 0.4, -h - 12, w, h, 10), fill), path(`M-2 -14L0 0L16 -14z`, fill));

/** A bell 52 wide and 60 high around (0, 0). */
export const bell = (fill: string = ink.accentsGold, dark: string = ink.baseOrange) =>
  group(
    circle(0, 24, 7, ink.woodDark),
    rect(-3.5, -32, 7, 10, dark, 3),
    path('M0 -26C16 -26 18 -10 19 2C20 12 26 14 26 20H-26C-26 14 -20 12 -19 2C-18 -10 -16 -26 0 -26z', fill),
    path('M0 -26C16 -26 18 -10 19 2C20 12 26 14 26 20H8C12 4 10 -18 0 -26z', dark),
  );

/** Paper scraps thrown over an area w x h around (0, 0). */
export function confetti(w: number, h: number, count = 22): string {
  const inks = [ink.accentsGold, ink.baseTerracotta, ink.accentsTeal, ink.strongRed, ink.leaf];
  return group(
    ...Array.from({ length: count }, (_, i) => {
      // These steps spread the scraps evenly without a visible grid.
      const x = ((i * 0.7549 + 0.1) % 1) * w - w / 2;
      const y = ((i * 0.5698 + 0.3) % 1) * h - h / 2;
      const scrap = i % 3 ? rect(-3, -1.8, 6, 3.6, inks[i % 5], 1) : circle(0, 0, 2.4, inks[i % 5]);
      return at(x, y, scrap, 1, { turn: i * 47 });
    }),
  );
}

/** Bars of signal strength, 44 x 36 with the foot at y = 0; `on` of the four are lit. */
export const signalBars = (on: number, lit: string = ink.accentsTeal, unlit: string = ink.baseGrayMedium) =>
  group(
    ...[10, 18, 26, 36].map((height, i) => rect(-22 + i * 12, -height, 8, height, i < on ? lit : unlit, 2)),
  );

export const pencil = () =>
  group(
    path('M-6 -14L0 0L6 -14z', ink.sand),
    path('M-2 -5L0 0L2 -5z', ink.baseBrown),
    rect(-6, -62, 12, 48, ink.accentsGold),
    rect(0, -62, 6, 48, ink.baseOrange),
    rect(-6, -68, 12, 6, ink.baseGrayMedium),
    rect(-6, -76, 12, 9, ink.baseTerracotta, 3),
  );
