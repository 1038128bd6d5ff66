import type { FastifyInstance } from 'fastify';
import { signedIn } from '../conventions';
import { recount } from '../counters';
import type { Database } from '../database';
import { forbidden, invalid, notFound } from '../errors';
import { type Query, queryText, type Responder, readDocument } from '../jsonApi';
import { nextOrder, recommendStops, routeTrip, stopsOf } from '../trips';
import type { AnyResource, Trip, Waypoint } from '../types';
import { type IdParams, writableRoutes } from './writable';

const settings = [
  'name',
  'vehicleId',
  'recommendStops',
  'roundTrip',
  'distanceMode',
  'targetDriveTime',
  'targetDistanceMiles',
  'targetPrice',
  'constraints',
  'helpGas',
] as (keyof Trip)[];

export function tripRoutes(app: FastifyInstance, db: Database, respond: Responder): void {
  const tripOf = (id: string): Trip => {
    const trip = db.trips.get(id);
    if (!trip) throw notFound('trip');
    return trip;
  };

  app.get<IdParams>('/users/:id/trips', async (request) =>
    respond.many(
      request,
      db.trips.where((trip) => trip.userId === request.params.id),
      100,
    ),
  );
  app.get<IdParams>('/trips/:id', async (request) => respond.one(request, tripOf(request.params.id)));
  app.get<IdParams>('/trips/:id/waypoints', async (request) =>
    respond.many(request, stopsOf(db, tripOf(request.params.id).id), 200),
  );
  app.get<IdParams>('/vehicles/:id', async (request) => {
    const vehicle = db.other('vehicles').get(request.params.id);
    if (!vehicle) throw notFound('vehicle');
    return respond.one(request, vehicle);
  });

  writableRoutes<Trip>(app, db, respond, {
    path: '/trips',
    table: db.trips,
    fields: settings,
    ownerOf: (trip) => trip.userId,
    validate: ({ name }) => {
      if (!String(name ?? '').trim()) throw invalid('Name', "Name can't be blank.");
    },
    create: (values, viewer) =>
      ({
        vehicleId: null,
        roundTrip: false,
        ...values,
        type: 'trips',
        userId: viewer.id,
        createdAt: new Date().toISOString(),
        route: null,
        routingStatus: 'PENDING',
        segments: [],
        driveTime: 0,
        distance: 0,
        estimatedFuelCost: 0,
        filterParams: { rating: '3' },
      }) as unknown as Trip,
    changed: (trip, change) => {
      if (change === 'deleted') db.waypoints.deleteWhere((stop) => stop.tripId === trip.id);
      else routeTrip(db, trip);
      recount(db, { userId: trip.userId });
    },
  });

  writableRoutes<Waypoint>(app, db, respond, {
    path: '/waypoints',
    table: db.waypoints,
    fields: [
      'tripId',
      'order',
      'name',
      'latitude',
      'longitude',
      'waypointType',
      'note',
      'locked',
      'subjectId',
    ],
    ownerOf: (stop) => db.trips.get(stop.tripId)?.userId,
    validate: ({ tripId, latitude, longitude }) => {
      if (!db.trips.has(String(tripId))) throw invalid('Trip', 'Trip must exist.');
      if (!Number(latitude) || !Number(longitude)) throw invalid('Location', 'A stop needs a location.');
    },
    create: (values, _viewer, { relationships }) => {
      const subject = relationships.subject as AnyResource | undefined;
      return {
        note: null,
        locked: false,
        subjectId: null,
        ...values,
        type: 'waypoints',
        order: values.order == null ? nextOrder(db, String(values.tripId)) : Number(values.order),
        subjectType: subject?.type ? subject.type.replace(/s$/, '') : null,
      } as unknown as Waypoint;
    },
    changed: (stop) => {
      const trip = db.trips.get(stop.tripId);
      if (trip) routeTrip(db, trip);
    },
  });

  writableRoutes<AnyResource>(app, db, respond, {
    path: '/vehicles',
    table: db.other('vehicles'),
    fields: [
      'vehicleType',
      'mpg',
      'fuelType',
      'length',
      'height',
      'trailer',
      'trailerLength',
      'trailerHeight',
      'bigRig',
    ],
    ownerOf: (vehicle) => String(vehicle.userId),
    create: (values, viewer) =>
      ({ ...values, type: 'vehicles', userId: viewer.id }) as unknown as AnyResource,
  });

  app.post('/autopopulate-trips', async (request, reply) => {
    const viewer = signedIn(request);
    const trip = tripOf(String(readDocument(request.body).values.tripId));
    if (trip.userId !== viewer.id) throw forbidden();
    if (recommendStops(db, trip) === 0) throw invalid('Stops', 'No stops found.');
    return reply.code(201).send(respond.one(request, trip));
  });

  app.get('/fuel-stations', async (request) => {
    const query = request.query as Query;
    const search = (name: string) => queryText(query, `filter[search][${name}]`);
    const [fuel, bigRig, tripId] = [search('fuel-types'), search('big-rig'), search('trip-route')];
    const stops = tripId ? stopsOf(db, tripId) : db.waypoints.all();
    const [west, south, east, north] = [
      Math.min(...stops.map((stop) => stop.longitude)) - 0.5,
      Math.min(...stops.map((stop) => stop.latitude)) - 0.5,
      Math.max(...stops.map((stop) => stop.longitude)) + 0.5,
      Math.max(...stops.map((stop) => stop.latitude)) + 0.5,
    ];
    const stations = db
      .other('fuel-stations')
      .all()
      .filter(
        (station) => !fuel || (station.fuelTypes as string[]).some((type) => fuel.split(',').includes(type)),
      )
      .filter((station) => bigRig !== 'true' || station.bigRig)
      .filter((station) => {
        const [longitude, latitude] = [Number(station.longitude), Number(station.latitude)];
        return longitude >= west && longitude <= east && latitude >= south && latitude <= north;
      });
    return respond.many(request, stations, 1000);
  });
}
