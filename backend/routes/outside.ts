import type { FastifyInstance } from 'fastify';
import { originOf } from '../conventions';
import { articlePage, articles, pages } from '../data/magazine';
import { remoteConfigWith } from '../data/remoteConfig';
import type { Database } from '../database';
import { notFound } from '../errors';
import { pictureRoutes } from '../pictures/routes';

const pixel = Buffer.from('R0lGODlhAQABAAAAACH5BAEKAAEALAAAAAABAAEAAAICTAEAOw==', 'base64');

/** Stand-ins for the hosts beside the API: geo-IP, magazine, link service, remote configuration, photo CDN. */
export function outsideRoutes(app: FastifyInstance, db: Database): void {
  for (const path of ['/ping', '/generate_204']) {
    app.get(path, async (_request, reply) => reply.code(204).send());
  }

  app.get('/edge/geoip', async () => ({ city: 'Bend', region: 'OR', lat: '44.06', long: '-121.32' }));

  app.get<{ Params: { id: string } }>('/magazine/wp-json/wp/v2/pages/:id', async (request) => {
    const page = pages[request.params.id];
    if (!page) throw notFound('page');
    return {
      id: Number(request.params.id),
      title: { rendered: page.title },
      content: { rendered: page.html },
    };
  });
  app.get('/magazine/wp-json/wp/v2/app-featured', async () => articles.slice(0, 6));
  app.get('/magazine/wp-json/wp/v2/app-featured-tips', async () => articles.slice(6));

  app.get<{ Params: { category: string; slug: string } }>('/magazine/:category/:slug', (request, reply) => {
    const [category, title] = [request.params.category, request.params.slug].map((text) =>
      text.replace(/\W+/g, ' '),
    );
    return reply.type('text/html; charset=utf-8').send(articlePage(category, title));
  });

  // A short link /l/{slug} stands for the campground page of that slug.
  app.get<{ Querystring: { url?: string } }>('/v1/url', async (request) => {
    const slug = request.query.url?.split('?')[0]?.split('/').filter(Boolean).pop() ?? '';
    const place = db.places.all().find((row) => row.slug === slug || row.id === slug);
    if (!place) throw notFound('link');
    const region = place.regionName.toLowerCase().replaceAll(' ', '-');
    const target = `${originOf(request)}/camping/${region}/${place.slug}`;
    return { data: { $canonical_url: target, '~campaign': 'shared-link', '~channel': 'share' } };
  });

  app.get('/remote-config', async () => remoteConfigWith(db.shows, db.remoteValues));

  app.get('/pixels/:name', async (_request, reply) => reply.type('image/gif').send(pixel));

  pictureRoutes(app, db);
}
