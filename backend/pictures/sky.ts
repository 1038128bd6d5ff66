import type { Random } from '../random';
import type { Light } from './light';
import { HEIGHT, WIDTH } from './shapes';

export interface SunPlace {
  x: number;
  y: number;
}

const clouds = (random: Random, light: Light, horizon: number) => {
  const count = random.int(0, 4);
  const color = light.name === 'night' ? light.sky[3] : light.name === 'dusk' ? light.sky[2] : '#ffffff';
  return Array.from({ length: count }, () => {
    const [x, y] = [random.between(0, WIDTH), random.between(horizon * 0.28, horizon * 0.75)];
    const width = random.between(120, 380);
    // Flat at the bottom, heaped on top.
    const heaps = Array.from({ length: 6 }, (_, index) => {
      const at = index / 5 - 0.5;
      const radius = width * (0.13 - Math.abs(at) * 0.15) * random.between(0.8, 1.25);
      return `<ellipse cx="${Math.round(x + at * width)}" cy="${Math.round(y - radius * 0.3)}" rx="${Math.round(radius * 1.9)}" ry="${Math.round(radius * 0.62)}"/>`;
    }).join('');
    return `<g fill="${color}" opacity="${light.name === 'day' ? 0.55 : 0.22}">${heaps}</g>`;
  }).join('');
};

const stars = (random: Random, horizon: number) => {
  let out = '';
  for (let index = 0; index < 170; index += 1) {
    const [x, y] = [random.between(0, WIDTH), random.between(0, horizon)];
    const size = random.next() ** 4 * 2 + 0.6;
    out += `<circle cx="${Math.round(x)}" cy="${Math.round(y)}" r="${size.toFixed(1)}" opacity="${random.between(0.3, 1).toFixed(2)}"/>`;
  }
  // A faint band of many small stars across the sky.
  const tilt = random.between(-40, -20);
  const band = `<g transform="rotate(${tilt.toFixed(0)} 600 300)"><ellipse cx="600" cy="260" rx="900" ry="75" fill="url(#milky)"/></g>`;
  return `${band}<g fill="#fffbe9">${out}</g>`;
};

/** Sky with sun or moon, stars and clouds, and where the light comes from. */
export function drawSky(
  random: Random,
  light: Light,
  horizon: number,
): { svg: string; defs: string; sun: SunPlace } {
  const low = light.name === 'golden' || light.name === 'dusk' || light.name === 'dawn';
  const sun = {
    x: Math.round(random.between(180, WIDTH - 180)),
    y: Math.round(horizon * (low ? random.between(0.72, 0.95) : random.between(0.42, 0.6))),
  };
  const stops = light.sky
    .map((color, index) => `<stop offset="${[0, 0.4, 0.78, 1][index]}" stop-color="${color}"/>`)
    .join('');
  const defs =
    `<linearGradient id="sky" gradientUnits="userSpaceOnUse" x1="0" y1="0" x2="0" y2="${Math.round(horizon)}">${stops}</linearGradient>` +
    `<radialGradient id="glow"><stop offset="0" stop-color="${light.sun}" stop-opacity="0.75"/><stop offset="0.35" stop-color="${light.sun}" stop-opacity="0.25"/><stop offset="1" stop-color="${light.sun}" stop-opacity="0"/></radialGradient>` +
    '<radialGradient id="milky"><stop offset="0" stop-color="#cfe0e6" stop-opacity="0.2"/><stop offset="1" stop-color="#cfe0e6" stop-opacity="0"/></radialGradient>';
  const night = light.name === 'night';
  const disc = `<circle cx="${sun.x}" cy="${sun.y}" r="${night ? 24 : low ? 44 : 34}" fill="${light.sun}"/>`;
  return {
    sun,
    defs,
    svg:
      `<rect width="${WIDTH}" height="${HEIGHT}" fill="url(#sky)"/>` +
      (night ? stars(random, horizon) : '') +
      `<circle cx="${sun.x}" cy="${sun.y}" r="${night ? 150 : low ? 420 : 260}" fill="url(#glow)"/>${disc}` +
      clouds(random, light, horizon),
  };
}
