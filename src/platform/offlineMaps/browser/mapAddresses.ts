import type { StyleSpecification } from 'maplibre-gl';
import type { PackBounds, PackOptions } from '../types';
import { loadJson } from './load';

/** Latin letters, and the signs and dashes of names. */
const GLYPH_RANGES = ['0-255', '256-511', '8192-8447'];

interface TileSource {
  url?: string;
  tiles?: string[];
  minzoom?: number;
  maxzoom?: number;
}

interface Tile {
  zoom: number;
  x: number;
  y: number;
}

/** The square of the world map, 2 ** zoom wide, in which a place lies. */
function tileAt(zoom: number, longitude: number, latitude: number): Tile {
  const size = 2 ** zoom;
  const angle = (latitude * Math.PI) / 180;
  const toTile = (part: number) => Math.min(size - 1, Math.max(0, Math.floor(part * size)));
  return {
    zoom,
    x: toTile((longitude + 180) / 360),
    y: toTile((1 - Math.asinh(Math.tan(angle)) / Math.PI) / 2),
  };
}

export function listTiles([[east, north], [west, south]]: PackBounds, zoom: number): Tile[] {
  const first = tileAt(zoom, west, north);
  const last = tileAt(zoom, east, south);
  const tiles: Tile[] = [];
  for (let x = first.x; x <= last.x; x++) for (let y = first.y; y <= last.y; y++) tiles.push({ zoom, x, y });
  return tiles;
}

const range = (from: number, to: number) =>
  Array.from({ length: Math.max(0, to - from + 1) }, (_, i) => from + i);

function listTileAddresses(
  { tiles: templates = [], minzoom = 0, maxzoom = 22 }: TileSource,
  options: PackOptions,
) {
  if (!templates.length) return [];
  // From further away too, so that the area is found again: that is a handful of tiles.
  const tiles = range(minzoom, Math.min(maxzoom, options.maxZoom)).flatMap((zoom) =>
    listTiles(options.bounds, zoom),
  );
  const ratio = window.devicePixelRatio > 1 ? '@2x' : '';
  return tiles.map(({ zoom, x, y }) =>
    // The engine spreads its questions over the hosts in this way.
    templates[(x + y) % templates.length]
      .replace('{z}', String(zoom))
      .replace('{x}', String(x))
      .replace('{y}', String(y))
      .replace('{ratio}', ratio),
  );
}

function listSprites(sprite: StyleSpecification['sprite']) {
  const sheets = typeof sprite === 'string' ? [sprite] : (sprite ?? []).map(({ url }) => url);
  return sheets.flatMap((sheet) => {
    const [path, query] = sheet.split('?');
    return ['.json', '.png', '@2x.json', '@2x.png'].map((end) => path + end + (query ? `?${query}` : ''));
  });
}

function listGlyphs({ glyphs, layers }: StyleSpecification) {
  if (!glyphs) return [];
  const stacks = layers.map((layer) => (layer.type === 'symbol' ? layer.layout?.['text-font'] : undefined));
  const names = stacks.filter((stack) => Array.isArray(stack)).map((stack) => stack.join(','));
  return [...new Set(names)].flatMap((name) =>
    GLYPH_RANGES.map((letters) => glyphs.replace('{fontstack}', name).replace('{range}', letters)),
  );
}

const readSource = async (source: TileSource): Promise<TileSource> =>
  source.url ? { ...source, ...(await loadJson<TileSource>(source.url)) } : source;

/** The pictures and letters of a style. */
export const listStyleParts = (style: StyleSpecification) => [
  ...listSprites(style.sprite),
  ...listGlyphs(style),
];

/** All that the engine asks for when it draws the area. */
export async function listMapAddresses(style: StyleSpecification, options: PackOptions): Promise<string[]> {
  const sources = Object.values(style.sources) as TileSource[];
  const addresses = sources.flatMap(({ url }) => url ?? []);
  for (const source of sources) addresses.push(...listTileAddresses(await readSource(source), options));
  return [...new Set([...addresses, ...listStyleParts(style)])];
}
