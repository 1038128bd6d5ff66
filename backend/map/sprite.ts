/*
 * Packs the map's small pictures into one sheet, with an index that tells where each lies. Pins
 * are read from PNG files and the map's own symbols are drawn from SVG, both at the wanted pixel
 * ratio. They are then measured, laid out on a grid and composited. The finished work is kept per
 * ratio, so the image and the index that a client fetches separately come from the same layout.
 */
import { readdir, readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';

/**
 * Found from this folder, so the directory the server is started in does not matter.
 */
const PINS = join(__dirname, '../../assets/map-pins');

/** Drawn here: what is part of the map itself. */
const drawings: Record<string, string> = {
  'shield-interstate': `<svg xmlns="http://www.w3.org/2000/svg" width="22" height="22"><path d="M4.5 1.5c2 1 4.3 1 6.5-.2 2.2 1.2 4.5 1.2 6.5.2 3 4.5 4 9.5 1.6 13.5-1.7 2.9-4.7 4.5-8.1 5.7-3.4-1.2-6.4-2.8-8.1-5.700C.5 11 1.5 6 4.5 1.500z" fill="#5f7fa3" stroke="#fff" stroke-width="1.2"/></svg>`,
  'shield-road': `<svg xmlns="http://www.w3.org/2000/svg" width="24" height="16"><rect x="1" y="1" width="22" height="14" rx="4" fill="#fffdf8" stroke="#8c8878" stroke-width="1"/></svg>`,
  peak: `<svg xmlns="http://www.w3.org/2000/svg" width="12" height="10"><path d="M6 1l5 8H1z" fill="#8a7f6d" stroke="#fff" stroke-width="1"/></svg>`,
  park: `<svg xmlns="http://www.w3.org/2000/svg" width="16" height="16"><path d="M8 1l4 6h-2l3 4.500H9V15H7v-3.500H3L6 7H4z" fill="#5c8a55" stroke="#fff" stroke-width=".9"/></svg>`,
  town: `<svg xmlns="http://www.w3.org/2000/svg" width="7" height="7"><circle cx="3.5" cy="3.5" r="2.3" fill="#fff" stroke="#5a564e" stroke-width="1.1"/></svg>`,
};

interface Picture {
  name: string;
  data: Buffer;
  width: number;
  height: number;
}

async function loadPictures(ratio: number): Promise<Picture[]> {
  const suffix = ratio === 1 ? '.png' : `@${ratio}x.png`;
  const files = (await readdir(PINS)).filter((file) =>
    ratio === 1 ? !file.includes('@') : file.endsWith(suffix),
  );
  const pins = files.map(async (file) => ({
    name: file.replace(suffix, ''),
    data: await readFile(join(PINS, file)),
  }));
  // The SVG is drawn larger, not stretched afterwards: the 22 pixel shield comes out at 44 for
  // ratio 2.
  const own = Object.entries(drawings).map(([name, svg]) => ({
    name,
    data: new Resvg(svg, { fitTo: { mode: 'zoom', value: ratio } }).render().asPng(),
  }));
  return Promise.all(
    [...(await Promise.all(pins)), ...own].map(async (picture) => {
      const { width = 0, height = 0 } = await sharp(picture.data).metadata();
      return { ...picture, width, height };
    }),
  );
}

async function buildSprite(ratio: number) {
  const pictures = await loadPictures(ratio);
  // Square cells fit the largest picture, and the 2 extra pixels keep neighbours from touching.
  const cell = Math.max(...pictures.map(({ width, height }) => Math.max(width, height))) + 2;
  const columns = 8;
  // With 8 columns, the picture at index 9 lands in the second column of the second row.
  const placed = pictures.map((picture, index) => ({
    ...picture,
    x: (index % columns) * cell,
    y: Math.floor(index / columns) * cell,
  }));
  const image = await sharp({
    create: {
      width: columns * cell,
      height: Math.ceil(pictures.length / columns) * cell,
      channels: 4,
      background: { r: 0, g: 0, b: 0, alpha: 0 },
    },
  })
    .composite(placed.map(({ data, x, y }) => ({ input: data, left: x, top: y })))
    .png()
    .toBuffer();
  // `pixelRatio` makes the map draw a double-density picture at half its pixel size, so both
  // sheets look equally large.
  const index = Object.fromEntries(
    placed.map(({ name, x, y, width, height }) => [name, { x, y, width, height, pixelRatio: ratio }]),
  );
  return { image, index };
}

const sprites = new Map<number, ReturnType<typeof buildSprite>>();

/** The pictures that the style's layers and the app's pins name. */
export function getSprite(ratio: number) {
  const known = sprites.get(ratio) ?? buildSprite(ratio);
  // The promise is stored before anything is awaited, so requests arriving during the build share
  // it.
  sprites.set(ratio, known);
  return known;
}
