/*
 * Serves the drawn pictures over HTTP. A route turns the name in its path into an SVG body with a
 * natural size, and `send` fits that body into the frame asked for and answers with SVG or PNG.
 * Rendered PNGs stay in memory, shared by the routes of one registration. The speed test image
 * goes its own way, since its bytes must stay as they are.
 */
import { Resvg } from '@resvg/resvg-js';
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import type { Scenery } from '../data/towns';
import type { Database } from '../database';
import { notFound } from '../errors';
import { type Query, queryText } from '../jsonApi';
import { drawAvatar } from './avatar';
import { speedTestImage } from './networkTest';
import { drawScene, type Frame, svgOf, wholeSvgOf } from './scene';
import { VIEW_HEIGHT, WIDTH } from './shapes';
import { drawAd, drawBadge, drawSquareMark, drawWordmark } from './signs';
import { drawTrip } from './tripMap';

/**
 * Counts pictures, not bytes.
 */
const CACHE_SIZE = 400;
/**
 * The renderer gets this font alone, with system fonts off, so text in a PNG does not depend on
 * the machine.
 */
const fontFiles = [require.resolve('@expo-google-fonts/fraunces/700Bold/Fraunces_700Bold.ttf')];

interface NameParams {
  Params: { name: string };
}

/** The size asked for with the photo CDN's parameters; pictures keep their shape when only one side is given. */
function readFrame(query: Query, [w, h]: [number, number]): Frame {
  // Missing, zero or unreadable values count as 1.
  const dpr = Number(queryText(query, 'dpr')) || 1;
  // 0 stands for "not given", also for text that is no number.
  const [width, height] = ['width', 'height'].map((name) => Number(queryText(query, name)) * dpr || 0) as [
    number,
    number,
  ];
  const limit = (value: number) => Math.max(1, Math.min(2400, Math.round(value)));
  // For a 1200 by 800 picture, width=300 with dpr=2 gives 600 by 400. The limit comes after the
  // ratio, so a width of 3000 alone gives 2400 by 2000.
  return {
    width: limit(width || (height ? (height * w) / h : w)),
    height: limit(height || (width ? (width * h) / w : h)),
    cover: [query.fit].flat().includes('cover'),
  };
}

const acceptsSvg = ({ headers }: FastifyRequest) => headers.accept?.includes('image/svg+xml') ?? false;

const withoutExtension = (name: string) => name.replace(/\.\w+$/, '');

export function pictureRoutes(app: FastifyInstance, db: Database): void {
  // Keyed by the full SVG text, which contains the frame, so each size has its own entry.
  const pngs = new Map<string, Buffer>();

  const toPng = (svg: string): Buffer => {
    const known = pngs.get(svg);
    if (known) return known;
    const png = new Resvg(svg, { font: { fontFiles, loadSystemFonts: false } }).render().asPng();
    // A Map keeps the order of insertion, so the first key is the oldest. A hit does not move an
    // entry back.
    if (pngs.size >= CACHE_SIZE) pngs.delete(pngs.keys().next().value as string);
    pngs.set(svg, png);
    return png;
  };

  /** Browsers get the drawing itself, which is small and sharp at any size; everybody else a PNG. */
  const send = (request: FastifyRequest, reply: FastifyReply, body: string, size: [number, number]) => {
    const svg = svgOf(body, readFrame(request.query as Query, size), size);
    // One address has two formats, so caches must keep them apart by the accept header.
    reply.header('vary', 'accept').header('cache-control', 'public, max-age=86400');
    if (acceptsSvg(request)) return reply.type('image/svg+xml').send(Buffer.from(svg));
    return reply.type('image/png').send(toPng(svg));
  };

  app.get<NameParams>('/photos/:name', async (request, reply) => {
    const name = withoutExtension(request.params.name);
    // The part before the first dash chooses the scenery and the full name seeds the drawing, so
    // lake-1 and lake-2 are different lakes.
    return send(request, reply, drawScene(name.split('-')[0] as Scenery, name), [WIDTH, VIEW_HEIGHT]);
  });
  app.get<NameParams>('/avatars/:name', async (request, reply) =>
    send(request, reply, drawAvatar(withoutExtension(request.params.name)), [200, 200]),
  );
  app.get<NameParams>('/badges/:name', async (request, reply) =>
    send(request, reply, drawBadge(withoutExtension(request.params.name)), [200, 200]),
  );
  app.get<NameParams>('/mobile/marketing_v2/:name', async (request, reply) => {
    const name = withoutExtension(request.params.name);
    const isScene = /starts_here|map_|ORVOTIP|contest/.test(name);
    if (isScene) return send(request, reply, drawScene('mountain', name), [WIDTH, VIEW_HEIGHT]);
    // The spots that show these two are too small for a name.
    const isSquare = /^skylark_mobile_white|_square$/.test(name);
    const mark = isSquare ? drawSquareMark() : drawWordmark(name);
    const size: [number, number] = [isSquare ? 150 : 600, 150];
    // Spots of every shape show a sponsor's mark, and none may cut it.
    if (acceptsSvg(request)) return reply.type('image/svg+xml').send(wholeSvgOf(mark, size));
    return send(request, reply, mark, size);
  });

  // The bucket behind the photo CDN keeps badges, and the pictures that stand in for missing ads.
  app.get<{ Params: { folder: string; name: string } }>(
    '/originals/:folder/:name',
    async (request, reply) => {
      const name = withoutExtension(request.params.name);
      if (request.params.folder === 'badges') return send(request, reply, drawBadge(name), [200, 200]);
      // "tamarack-300x250" gives the sponsor tamarack at 300 by 250. A name without such an ending
      // is the sponsor as a whole, at 320 by 50.
      const [, sponsor = name, width = 320, height = 50] = name.match(/^(.+)-(\d+)x(\d+)$/) ?? [];
      const size: [number, number] = [Number(width), Number(height)];
      return send(request, reply, drawAd(sponsor, size), size);
    },
  );

  // Not stored by caches, since a cached copy would not measure the network.
  app.get('/mobile/network-test-image.png', async (_request, reply) =>
    reply.type('image/png').header('cache-control', 'no-store').send(speedTestImage()),
  );

  for (const path of ['/trips/static-image', '/api/trips/static-image']) {
    app.get(path, async (request, reply) => {
      const trip = db.trips.get(queryText(request.query as Query, 'trip') ?? '');
      if (!trip) throw notFound('trip');
      return send(request, reply, drawTrip(db, trip), [600, 400]);
    });
  }
}
