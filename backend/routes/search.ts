import type { FastifyInstance } from 'fastify';
import snakeCase from 'lodash/snakeCase';
import type { Database } from '../database';
import { invalid } from '../errors';
import { encodePolyline } from '../geo';
import { cutPage, pageMeta, type Query, queryText, readPage } from '../jsonApi';
import { type AutocompleteEndpoint, autocomplete } from '../search/autocomplete';
import { pointFrom, readCriteria } from '../search/criteria';
import { filterDefinitions, filterPanels, sortOptions } from '../search/filterConfig';
import { isochrone } from '../search/isochrone';
import { isKnownFilter, searchPlaces } from '../search/matches';
import { pinFeature, searchRow } from '../search/rows';

export function searchRoutes(app: FastifyInstance, db: Database): void {
  app.get('/locations/search-results', async (request) => {
    const query = request.query as Query;
    const criteria = readCriteria(query);
    const found = searchPlaces(db, criteria);
    const page = readPage(query, 25);
    const fields = queryText(query, 'fields[location-search-results]')?.split(',');
    return {
      data: cutPage(found, page).map((place) => searchRow(place, criteria, fields)),
      meta: pageMeta(found.length, page),
    };
  });

  app.get('/locations.geojson', async (request) => {
    const criteria = readCriteria(request.query as Query);
    const features = searchPlaces(db, criteria).map((place) => pinFeature(place, criteria));
    return { type: 'FeatureCollection', features };
  });

  app.get('/locations/filters', async (request) => {
    const { filters, sort } = readCriteria(request.query as Query);
    return {
      data: filterDefinitions.map((filter) => ({
        ...filter,
        active: filter.id in filters,
        value: filters[filter.id] ?? null,
      })),
      meta: { sort: sort ?? 'recommended', 'available-sort-options': sortOptions },
    };
  });

  app.get('/locations/app-filter-configs', async () => ({ data: filterPanels }));

  app.put('/obsolete-filters', async (request) => {
    const { active_filters: filters } = (request.body ?? {}) as { active_filters?: object };
    const known = Object.entries(filters ?? {}).filter(([name]) => isKnownFilter(snakeCase(name)));
    return { active_filters: Object.fromEntries(known) };
  });

  for (const endpoint of [
    'unified',
    'campgrounds',
    'cities',
    'places',
    'addresses',
  ] as AutocompleteEndpoint[]) {
    app.get(`/autocomplete/${endpoint}`, async (request) =>
      autocomplete(db, endpoint, request.query as Query),
    );
  }

  app.get('/isolines', async (request) => {
    const query = request.query as Query;
    const origin = pointFrom(queryText(query, 'origin'));
    const duration = queryText(query, 'duration');
    if (!origin || !duration) throw invalid('Origin', 'Isolines need an origin and a duration.');
    return { data: [{ polygons: [{ 'outer-polyline': encodePolyline(isochrone(origin, duration)) }] }] };
  });
}
