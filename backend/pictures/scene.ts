import type { Scenery } from '../data/towns';
import { createRandom, seedOf } from '../random';
import { campDefs, drawCamp } from './camp';
import { mix } from './color';
import { drawLandscape } from './landscapes';
import { pickLight } from './light';
import { VIEW_HEIGHT, VIEW_TOP, WIDTH } from './shapes';
import { drawSky } from './sky';

/** A picture without a size of its own: it stands whole in any frame. */
export const wholeSvgOf = (body: string, [w, h]: [number, number]) =>
  `<svg xmlns="http://www.w3.org/2000/svg"><svg width="100%" height="100%" viewBox="0 0 ${w} ${h}">${body}</svg></svg>`;

/** Attributes that fit a picture into a frame of another shape: cut (cover) or whole (bounds). */
export interface Frame {
  width: number;
  height: number;
  cover: boolean;
}

export const svgOf = (body: string, { width, height, cover }: Frame, [w, h]: [number, number]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${w} ${h}" preserveAspectRatio="xMidYMid ${cover ? 'slice' : 'meet'}">${body}</svg>`;

/** The drawing of a name: the same name always gives the same picture. */
export function drawScene(scenery: Scenery, name: string): string {
  const random = createRandom(seedOf(name));
  const light = pickLight(random);
  const horizon = Math.round(random.between(380, 450));
  const sky = drawSky(random, light, horizon);
  const land = drawLandscape(scenery, { random, light, horizon, sun: sky.sun });
  const x = land.campX ?? random.between(330, 870);
  const camp = drawCamp(random, light, { x, y: land.floor(x) + 34, scale: random.between(0.7, 1.05) });
  const deep = mix(light.sky[1], '#12384a', 0.35);
  const defs =
    `<defs>${sky.defs}${campDefs}` +
    `<linearGradient id="water" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${mix(light.sky[3], light.haze, 0.4)}"/><stop offset="0.35" stop-color="${mix(light.sky[2], deep, 0.35)}"/><stop offset="1" stop-color="${deep}"/></linearGradient>` +
    '<radialGradient id="edge" r="0.75"><stop offset="0.6" stop-color="#0b1418" stop-opacity="0"/><stop offset="1" stop-color="#0b1418" stop-opacity="0.32"/></radialGradient></defs>';
  const edge = `<rect width="${WIDTH}" height="${VIEW_HEIGHT}" fill="url(#edge)"/>`;
  return `${defs}<g transform="translate(0 ${-VIEW_TOP})">${sky.svg}${land.svg}${camp}</g>${edge}`;
}
