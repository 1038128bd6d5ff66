import { createRandom, seedOf } from '../random';

const tent =
  '<path d="M-34 24L0 -34L34 24Z" fill="none" stroke="currentColor" stroke-width="8" stroke-linejoin="round"/><path d="M-12 24L0 2L12 24" fill="none" stroke="currentColor" stroke-width="6" stroke-linejoin="round"/>';
const symbols: Record<string, string> = {
  storyteller: '<path d="M-32 -24H32V14H4L-14 32V14H-32Z" fill="currentColor"/>',
  shutterbug:
    '<path d="M-36 -18H-16L-8 -30H8L16 -18H36V28H-36Z" fill="currentColor"/><circle r="13" cy="5" fill="#2d3542" opacity="0.55"/>',
  director:
    '<rect x="-36" y="-22" width="48" height="44" rx="6" fill="currentColor"/><path d="M16 -6L38 -20V20L16 6Z" fill="currentColor"/>',
  mapmaker:
    '<path d="M0 36C-34 -2 -26 -36 0 -36S34 -2 0 36Z" fill="currentColor"/><circle cy="-10" r="10" fill="#2d3542" opacity="0.55"/>',
};

const badgeColors = ['#6bb28d', '#397c70', '#3f8dcf', '#e07a1d', '#920b66'];

/** A round badge (for awards) or a pointed one (for levels), on 200 by 200. */
export function drawBadge(key: string): string {
  const level = Number(/^level-(\d)$/.exec(key)?.[1] ?? 0);
  const color = level ? badgeColors[level - 1] : createRandom(seedOf(key)).pick(badgeColors);
  const outline = level
    ? 'M100 8L178 44V112C178 154 140 180 100 194C60 180 22 154 22 112V44Z'
    : 'M100 10a90 90 0 1 0 0.1 0Z';
  const stars = Array.from({ length: level }, (_, index) => {
    const x = 100 + (index - (level - 1) / 2) * 22;
    return `<circle cx="${x}" cy="150" r="7" fill="#ffb94a"/>`;
  }).join('');
  return (
    `<path d="${outline}" fill="${color}"/><path d="${outline}" fill="none" stroke="#ffffff" stroke-opacity="0.55" stroke-width="5" transform="translate(10 10) scale(0.9)"/>` +
    `<g transform="translate(100 ${level ? 92 : 100}) scale(1.15)" color="#ffffff">${symbols[key] ?? tent}</g>${stars}`
  );
}

/** A sponsor's or the app's own word mark from a file name such as "tamarack_outfitters". */
export function drawWordmark(name: string): string {
  const color = name.endsWith('_white') ? '#ffffff' : '#1a4e3d';
  const text = name.replace(/^orvo_|_(logo|white|color|satellite)$/g, '').replaceAll(/[_-]+/g, ' ');
  const words = text.replace(/(^|\s)\w/g, (letter) => letter.toUpperCase());
  return (
    `<g transform="translate(70 75) scale(1.1)" color="${color}">${tent}</g>` +
    `<text x="125" y="92" font-family="Fraunces, Georgia, serif" font-weight="700" font-size="${Math.min(52, 820 / words.length)}" fill="${color}">${words}</text>`
  );
}

/** The white tent of a sponsor on a ground of its own: readable on any screen, and in a small square. */
export const drawSquareMark = () =>
  `<rect width="150" height="150" rx="26" fill="#1a4e3d"/><g transform="translate(75 80) scale(1.3)" color="#ffffff">${tent}</g>`;

/** A sponsor's wordmark in the middle of an advertisement of this size. */
export function drawAd(name: string, [width, height]: [number, number]): string {
  const scale = Math.min(width / 640, height / 150);
  const corner = [(width - 600 * scale) / 2, (height - 150 * scale) / 2];
  return (
    `<rect width="${width}" height="${height}" fill="#f1e9d8"/>` +
    `<g transform="translate(${corner}) scale(${scale})">${drawWordmark(name)}</g>`
  );
}
