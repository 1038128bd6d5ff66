/*
 * Holds the picture's measures and the basic shapes that the landscapes are made of. A ridge is a
 * function from x to a height; ground, tree lines and grass ask it where to stand, so shapes given
 * the same ridge fit together. The shapes come back as SVG text, and random draws happen while
 * they are built.
 */
import type { Random } from '../random';

export const WIDTH = 1200;
/** Drawn a little taller than shown: the view leaves out a strip at the top, which keeps the camp in wide crops. */
export const HEIGHT = 890;
export const VIEW_TOP = 90;
/**
 * 800: the part of the drawing that is shown.
 */
export const VIEW_HEIGHT = HEIGHT - VIEW_TOP;

/** A height for every x. */
export type Ridge = (x: number) => number;

/**
 * One decimal keeps the many path points short: 12.345 becomes 12.3.
 */
const n = (value: number) => Math.round(value * 10) / 10;

/** A rolling line around `y`; `rough` adds small jagged steps. */
export function rollingRidge(random: Random, y: number, swing: number, rough = 0): Ridge {
  // Four waves of falling size. Together they can stray about 1.5 times `swing` from y, so a swing
  // of 12 means up to 18.
  const waves = [1, 2.3, 4.1, 7.7].map((frequency, index) => ({
    frequency: (frequency * Math.PI * 2) / WIDTH,
    phase: random.between(0, 7),
    size: swing / (index + 1.2) ** 1.3,
  }));
  // Drawn even when `rough` is 0, so roughness does not change how many random draws a ridge uses.
  const jags = Array.from({ length: 80 }, () => random.between(-rough, rough));
  // Makes no random draws, so the same x gives the same height however often it is asked.
  return (x) => {
    // Spreads the jags from 60 left of the picture to 60 right of it; heights between two jags are
    // blended, and beyond the ends they count as 0.
    const at = ((x + 60) / (WIDTH + 120)) * (jags.length - 1);
    const left = Math.floor(at);
    const jag = (jags[left] ?? 0) * (1 - (at - left)) + (jags[left + 1] ?? 0) * (at - left);
    return (
      y +
      jag +
      waves.reduce((sum, { frequency, phase, size }) => sum + Math.sin(x * frequency + phase) * size, 0)
    );
  };
}

/** Everything below a ridge. */
export function ground(ridge: Ridge, fill: string, bottom = HEIGHT, step = 12): string {
  let path = `M-20 ${bottom}`;
  for (let x = -20; x <= WIDTH + 20; x += step) path += `L${x} ${n(ridge(x))}`;
  return `<path d="${path}L${WIDTH + 20} ${bottom}Z" fill="${fill}"/>`;
}

/** The outline of one conifer standing at x, y. */
export function conifer(random: Random, x: number, y: number, height: number): string {
  const half = height * random.between(0.17, 0.23);
  // One tier for each 24 of height, within 3 to 7: a tree of 100 gets 4.
  const tiers = Math.max(3, Math.min(7, Math.round(height / 24)));
  let left = '';
  let right = '';
  for (let tier = 1; tier <= tiers; tier += 1) {
    const top = y - height + (height * 0.94 * tier) / tiers;
    const reach = half * (tier / tiers) ** 0.85 * random.between(0.88, 1.1);
    const tuck = reach * 0.55;
    right += `L${n(x + reach)} ${n(top)}L${n(x + tuck)} ${n(top - height * 0.02)}`;
    // The right side grows at its end and the left side at its front, so the outline runs down the
    // right and back up the left.
    left = `L${n(x - tuck)} ${n(top - height * 0.02)}L${n(x - reach)} ${n(top)}${left}`;
  }
  const trunk = Math.max(1, height * 0.018);
  const base = `L${n(x + trunk)} ${n(y - height * 0.07)}L${n(x + trunk)} ${n(y + 4)}L${n(x - trunk)} ${n(y + 4)}L${n(x - trunk)} ${n(y - height * 0.07)}`;
  return `M${n(x)} ${n(y - height)}${right}${base}${left}Z`;
}

/** A row of conifers along a ridge. */
export function treeLine(
  random: Random,
  ridge: Ridge,
  fill: string,
  { height, gap, from = -20, to = WIDTH + 20 }: { height: number; gap: number; from?: number; to?: number },
): string {
  let path = '';
  // `gap` must be above 0, or x would never reach `to`.
  for (let x = from; x < to; x += gap * random.between(0.5, 1.5)) {
    // Set 6% of the height below the ridge, so the foot does not float on a slope.
    path += conifer(random, x, ridge(x) + height * 0.06, height * random.between(0.55, 1.1));
  }
  return `<path d="${path}" fill="${fill}"/>`;
}

/** A round leafy tree. */
export function broadleaf(
  random: Random,
  x: number,
  y: number,
  height: number,
  fill: string,
  trunk: string,
): string {
  const crown = Array.from({ length: 7 }, () => {
    // Seven overlapping circles form the crown; the trunk ends at 0.6 of the height, among them.
    const radius = height * random.between(0.16, 0.26);
    const cx = x + random.between(-0.24, 0.24) * height;
    const cy = y - height * random.between(0.5, 0.84);
    return `<circle cx="${n(cx)}" cy="${n(cy)}" r="${n(radius)}"/>`;
  }).join('');
  const width = height * 0.035;
  return `<path d="M${n(x - width)} ${n(y + 3)}L${n(x - width / 2)} ${n(y - height * 0.6)}h${n(width)}L${n(x + width)} ${n(y + 3)}Z" fill="${trunk}"/><g fill="${fill}">${crown}</g>`;
}

/** Grass blades along a ridge. */
export function grass(random: Random, ridge: Ridge, color: string, height: number, count: number): string {
  let path = '';
  for (let blade = 0; blade < count; blade += 1) {
    const x = random.between(-10, WIDTH + 10);
    const y = ridge(x) + random.between(2, 30);
    // Blades may lean either way, but further to the right.
    const lean = random.between(-0.35, 0.5) * height;
    path += `M${n(x)} ${n(y)}q${n(lean * 0.2)} ${n(-height * 0.6)} ${n(lean)} ${n(-height * random.between(0.6, 1.1))}`;
  }
  return `<path d="${path}" stroke="${color}" stroke-width="2" stroke-linecap="round" fill="none"/>`;
}
