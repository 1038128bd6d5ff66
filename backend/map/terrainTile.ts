/*
 * Paints one 256 pixel tile of ground as a PNG, with water left transparent. A mask drawn from the
 * same kind of cut shapes as the vector tiles decides which pixels are land. Heights are then
 * sampled for each pixel, ground colours on a coarser grid, and the two are joined with snow,
 * grain and shading. Colours and strengths come from a palette, so relief and imagery share the
 * whole path.
 */
import sharp from 'sharp';
import type { Point } from '../geo';
import { buildGreatLakes } from './areas';
import { makeCutter } from './cutter';
import { detailedNoise, elevation, mountainHeight, smoothStep, woodedness } from './fields';
import { fillRings, landAreas } from './land';
import { latitudeAt, type TileAddress } from './tileAddress';

const SIZE = 256;
/**
 * Cut shapes use 4096 units per side, 16 to a pixel: 2048 becomes pixel 128.
 */
const TILE_EXTENT = 4096;

type Color = [number, number, number];

interface Palette {
  desert: Color;
  meadow: Color;
  wood: Color;
  rock: Color;
  snow: Color;
  /** How dark the shady side of a mountain gets. */
  shade: number;
  light: number;
  grain: number;
}

const palettes: Record<string, Palette> = {
  relief: {
    desert: [246, 240, 226],
    meadow: [239, 241, 223],
    wood: [214, 227, 199],
    rock: [236, 233, 222],
    snow: [250, 250, 248],
    shade: 0.25,
    light: 0.1,
    grain: 0,
  },
  imagery: {
    desert: [171, 147, 113],
    meadow: [126, 127, 82],
    wood: [52, 71, 45],
    rock: [122, 112, 98],
    snow: [236, 239, 242],
    shade: 0.62,
    light: 0.3,
    grain: 0.16,
  },
};

const mix = (a: Color, b: Color, t: number): Color => [
  a[0] + (b[0] - a[0]) * t,
  a[1] + (b[1] - a[1]) * t,
  a[2] + (b[2] - a[2]) * t,
];

const cutLand = makeCutter(() => landAreas);
const cutGreatLakes = makeCutter(buildGreatLakes);

/** 1 on land. */
function landMask(address: TileAddress): Uint8Array {
  const mask = new Uint8Array(SIZE * SIZE);
  const draw = (cut: typeof cutLand, value: number, isAbroad?: boolean) => {
    for (const { type, geometry, tags } of cut(address)?.features ?? []) {
      // Type 3 is a polygon in vector tiles. An omitted `isAbroad` counts as false, so untagged
      // shapes are drawn.
      if (type !== 3 || Boolean(tags?.abroad) !== Boolean(isAbroad)) continue;
      const rings = (geometry as Point[][]).map((ring) =>
        ring.map(([x, y]): Point => [(x / TILE_EXTENT) * SIZE, (y / TILE_EXTENT) * SIZE]),
      );
      fillRings(rings, SIZE, SIZE, mask, value);
    }
  };
  // The far shores of the great lakes are our own; the near ones are those of the United States.
  draw(cutLand, 1, true);
  // Writing 0 turns foreign land back into water. After the next line, it would eat into the near
  // shores as well.
  draw(cutGreatLakes, 0);
  draw(cutLand, 1);
  return mask;
}

/** The ground's colour without light: slow to find and soft to see, so it is found on a coarse grid. */
function groundColors(lonAt: (x: number) => number, latAt: (y: number) => number, palette: Palette) {
  const STEP = 8;
  // 33 points per side, one more than the 32 steps, so that the last step also has a far end.
  const count = SIZE / STEP + 1;
  const colors: Color[] = [];
  for (let row = 0; row < count; row += 1) {
    for (let column = 0; column < count; column += 1) {
      const [lon, lat] = [lonAt(column * STEP), latAt(row * STEP)];
      const wood = woodedness(lon, lat);
      const open = mix(
        palette.desert,
        palette.meadow,
        smoothStep(-104, -97, lon) + smoothStep(43, 48, lat) * 0.4,
      );
      const ground = mix(open, palette.wood, smoothStep(0.25, 0.85, wood));
      colors.push(mix(ground, palette.rock, 0.85 * smoothStep(2300, 3300, mountainHeight(lon, lat))));
    }
  }
  return (x: number, y: number): Color => {
    // The limit keeps the right and lower neighbours inside the grid.
    const [column, row] = [
      Math.min(count - 2, Math.floor(x / STEP)),
      Math.min(count - 2, Math.floor(y / STEP)),
    ];
    // For x = 20, the column is 2 and `u` is 0.5, halfway to column 3.
    const [u, v] = [x / STEP - column, y / STEP - row];
    const at = row * count + column;
    const upper = mix(colors[at] as Color, colors[at + 1] as Color, u);
    const lower = mix(colors[at + count] as Color, colors[at + count + 1] as Color, u);
    return mix(upper, lower, v);
  };
}

/** A picture of the ground in the light of the north-west; clear where there is water. */
export async function terrainTile(look: string, address: TileAddress): Promise<Uint8Array> {
  const palette = palettes[look] as Palette;
  const [zoom, tileX, tileY] = address;
  const lonAt = (x: number) => ((tileX + x / SIZE) / 2 ** zoom) * 360 - 180;
  // Rows are not evenly spaced in latitude, so each goes through the projection.
  const latAt = (y: number) => latitudeAt(zoom, tileY + y / SIZE);
  const land = landMask(address);
  // Zero-filled, hence transparent; pixels skipped below stay that way.
  const pixels = Buffer.alloc(SIZE * SIZE * 4);
  const encode = () =>
    sharp(pixels, { raw: { width: SIZE, height: SIZE, channels: 4 } })
      .png()
      .toBuffer();
  if (!land.includes(1)) return encode();

  // Finer detail is added as the map comes closer: 3 octaves up to zoom 4, 7 at zoom 8, 11 at zoom
  // 12.
  const octaves = Math.min(11, Math.max(3, zoom - 1));
  // One extra column and row give the last pixels a neighbour to the east and south, so slopes go
  // on to the tile's edge.
  const stride = SIZE + 1;
  const heights = new Float32Array(stride * stride);
  for (let y = 0; y < stride; y += 1) {
    const lat = latAt(y);
    for (let x = 0; x < stride; x += 1) heights[y * stride + x] = elevation(lonAt(x), lat, octaves);
  }
  const colorAt = groundColors(lonAt, latAt, palette);
  // Slopes flatten with the distance; exaggerated, mountains stay mountains on the map of a continent.
  const metersPerPixel = (156_543 * Math.cos((latAt(128) * Math.PI) / 180)) / 2 ** zoom;
  // At 40 degrees north, zoom 4 has about 7,500 metres to a pixel and a factor near 7.7; zoom 12
  // has 29 metres and about 0.63.
  const relief = 1.1 * (metersPerPixel / 100) ** 0.45;
  for (let y = 0; y < SIZE; y += 1) {
    for (let x = 0; x < SIZE; x += 1) {
      const at = y * SIZE + x;
      // Land pixels beside water stay clear, which leaves the vector shore below to show. The
      // outermost pixels are exempt: their neighbours lie in another tile, and `at - 1` would read
      // from the row above.
      const isShore =
        x &&
        y &&
        x < SIZE - 1 &&
        y < SIZE - 1 &&
        !(land[at - 1] && land[at + 1] && land[at - SIZE] && land[at + SIZE]);
      if (!land[at] || isShore) continue;
      const height = heights[y * stride + x] as number;
      const east = (heights[y * stride + x + 1] as number) - height;
      const south = (heights[(y + 1) * stride + x] as number) - height;
      const slope = ((east + south) * relief) / metersPerPixel;
      // Brings any slope into the range from -1 to 1: 1 becomes 0.71, and 3 becomes 0.95.
      const light = slope / Math.sqrt(1 + slope * slope);
      // Each degree north of 40 counts as 90 metres more: at 48 degrees, a real height of 1780
      // already reaches the 2500 mark.
      const snow = smoothStep(2500, 3600, height + (latAt(y) - 40) * 90);
      const ground = mix(colorAt(x, y), palette.snow, snow * 0.9);
      // With a grain of 0 the noise is never computed. Scaling the coordinates by zoom keeps the
      // step per pixel the same from west to east.
      const grain =
        palette.grain &&
        (detailedNoise(lonAt(x) * 2 ** (zoom - 3), latAt(y) * 2 ** (zoom - 3), 3) - 0.5) * palette.grain;
      const factor = 1 + grain + (light > 0 ? -light * palette.shade : -light * palette.light);
      // A byte buffer wraps instead of clamping: 300 would be stored as 44, a dark speck in a
      // bright place.
      for (let channel = 0; channel < 3; channel += 1)
        pixels[at * 4 + channel] = Math.max(0, Math.min(255, (ground[channel] as number) * factor));
      pixels[at * 4 + 3] = 255;
    }
  }
  return encode();
}
