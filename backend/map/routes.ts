/*
 * Serves the map over HTTP: styles, a region lookup for a point, sprites, and three kinds of
 * tiles. The handlers only check and translate what the URL says; the content comes from
 * `buildStyle`, `findRegion`, `getSprite` and a single `TileStore` that lives as long as the app.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { notFound } from '../errors';
import { findRegion } from './findRegion';
import { getSprite } from './sprite';
import { buildStyle } from './style';
import type { StyleName } from './styleParts';
import type { TileRequest } from './TileMaker';
import { TileStore } from './TileStore';
import { MAX_TILE_ZOOM, type TileAddress } from './tileAddress';

/**
 * Each key is both a part of the URL and the kind asked of the store.
 */
const kinds = { tiles: 'application/x-protobuf', relief: 'image/png', imagery: 'image/png' };
/**
 * A client may keep a tile for 365 days without asking again, even if its content changes here.
 */
const YEAR = 'public, max-age=31536000';

const originOf = (request: FastifyRequest) => `${request.protocol}://${request.host}`;

function readAddress({ zoom, x, y }: Record<string, string>): TileAddress {
  // '6.pbf' becomes 6, while 'x' becomes NaN and fails the comparisons below.
  const address = [zoom, x, y].map((part) => Number(part?.replace(/\.\w+$/, ''))) as TileAddress;
  const [z, ...place] = address;
  const exists = z >= 0 && z <= MAX_TILE_ZOOM && place.every((part) => part >= 0 && part < 2 ** z);
  // Fractions within the range get this far: '6.5.pbf' becomes 6.5 and is turned away here.
  if (!exists || !address.every(Number.isInteger)) throw notFound('tile');
  return address;
}

/** The map provider's part: the two styles with their pictures and tiles. */
export function mapRoutes(app: FastifyInstance): void {
  const store = new TileStore();
  app.addHook('onClose', async () => store.close());

  app.get<{ Params: { name: string } }>('/map/style/:name', async (request) => {
    const name = request.params.name.replace('.json', '');
    if (name !== 'search' && name !== 'satellite') throw notFound('style');
    return buildStyle(name as StyleName, originOf(request));
  });

  app.get<{ Params: { point: string } }>('/map/geocoding/v5/mapbox.places/:point', async (request) => ({
    type: 'FeatureCollection',
    features: findRegion(request.params.point.replace('.json', '').split(',').map(Number)),
  }));

  for (const [suffix, ratio] of [
    ['', 1],
    ['@2x', 2],
  ] as const) {
    // The style names only `/map/sprite`; the map library appends the suffix and extension.
    app.get(`/map/sprite${suffix}.json`, async () => (await getSprite(ratio)).index);
    app.get(`/map/sprite${suffix}.png`, async (_request, reply) =>
      reply.type('image/png').send((await getSprite(ratio)).image),
    );
  }

  for (const [kind, contentType] of Object.entries(kinds)) {
    app.get<{ Params: Record<string, string> }>(`/map/${kind}/:zoom/:x/:y`, async (request, reply) => {
      const tile = await store.getTile(kind as TileRequest['kind'], readAddress(request.params));
      return reply.type(contentType).header('cache-control', YEAR).send(Buffer.from(tile));
    });
  }
}
