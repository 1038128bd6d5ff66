/** How much of a badge's bar is filled, in percent. */
export const getBadgeFill = (total: number, nextLevel: number) =>
  Math.min(Math.floor((total / nextLevel) * 100) || 0, 100);

const LEAST = 10;
const MOST = 85;

/** The same for a level. The bar never looks empty, nor done before the next level is reached. */
export function getLevelFill(total: number, target?: number | null): number {
  if (!target) return LEAST;
  return Math.min(Math.max(Math.floor((total / target) * 100) + LEAST, LEAST), MOST);
}
