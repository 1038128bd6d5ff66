/*
 * Answers requests for trips, their stops, vehicles and fuel stations. Reading a trip passes it
 * through withRoute, while writes go through writableRoutes, whose hooks drop the stored route
 * when a trip or one of its stops changes. Trips own their stops: the right to change a stop
 * follows from its trip, and deleting a trip deletes its stops. Two further routes add recommended
 * stops to a trip and list the stations near a route.
 */
import type { FastifyInstance } from 'fastify';
import { signedIn } from '../conventions';
import { recount } from '../counters';
import type { Database } from '../database';
import { forbidden, invalid, notFound } from '../errors';
import { type Query, queryText, type Responder, readDocument } from '../jsonApi';
import { getFuelStations } from '../trips/fuelStations';
import { forgetRoute, withRoute } from '../trips/legs';
import { makeNearRoute } from '../trips/nearRoute';
import { recommendStops } from '../trips/recommendStops';
import { findOrder, pointOf, stopsOf } from '../trips/stops';
import type { AnyResource, Trip, Waypoint } from '../types';
import { type IdParams, writableRoutes } from './writable';

const MILES_TO_FUEL = 4;

/**
 * Only these attributes can be set by a client. Results such as route, distance and driveTime are
 * left out, so a request that holds them has no effect on them.
 */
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
      db.trips.where((trip) => trip.userId === request.params.id).map((trip) => withRoute(db, trip)),
      100,
    ),
  );
  app.get<IdParams>('/trips/:id', async (request) =>
    respond.one(request, withRoute(db, tripOf(request.params.id))),
  );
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
    // A change is checked as the merged record, so a patch without a name passes on the name that
    // the trip already has.
    validate: ({ name }) => {
      if (!String(name ?? '').trim()) throw invalid('Name', "Name can't be blank.");
    },
    // The order of the spread matters: values may replace the defaults above it, but nothing below
    // it, such as the owner or the routing status.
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
        filterParams: {},
      }) as unknown as Trip,
    changed: (trip, change) => {
      // The stops go straight from the table and not through the waypoint routes, so their hook
      // does not run for a trip that is gone.
      if (change === 'deleted') db.waypoints.deleteWhere((stop) => stop.tripId === trip.id);
      else {
        // The old route must go first, as the settings it was made with may have changed.
        forgetRoute(trip);
        withRoute(db, trip);
      }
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
    // A stop has no owner of its own. When its trip is unknown this gives undefined, which matches
    // no viewer and, unlike null, does not open the stop to everyone. A patch is checked again
    // with its new values, so a stop cannot be moved into the trip of another user.
    ownerOf: (stop) => db.trips.get(stop.tripId)?.userId,
    validate: ({ tripId, latitude, longitude }) => {
      if (!db.trips.has(String(tripId))) throw invalid('Trip', 'Trip must exist.');
      // Missing values, null, zero and text that is not a number are all refused.
      if (!Number(latitude) || !Number(longitude)) throw invalid('Location', 'A stop needs a location.');
    },
    // The type follows from the linked record, so "campgrounds" becomes "campground". Clearing
    // subjectId clears the type with it, and a request that mentions neither leaves the stored
    // type as it is.
    derive: ({ values, relationships }) => {
      const subject = relationships.subject as AnyResource | undefined;
      if (subject?.type) return { subjectType: subject.type.replace(/s$/, '') };
      return values.subjectId === null ? { subjectType: null } : {};
    },
    // Without an order, findOrder picks the position. An order of 0 counts as given, and text such
    // as "3" becomes a number. The trip is sure to exist here, because validate has run before.
    create: (values) =>
      ({
        note: null,
        locked: false,
        subjectId: null,
        subjectType: null,
        ...values,
        type: 'waypoints',
        order:
          values.order == null
            ? findOrder(db, tripOf(String(values.tripId)), values as unknown as Waypoint)
            : Number(values.order),
      }) as unknown as Waypoint,
    // The route is only dropped here; the next request for the trip goes through withRoute.
    changed: (stop) => forgetRoute(db.trips.get(stop.tripId)),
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
    // A vehicle without a userId yields the text "undefined" instead of null, since null would let
    // every signed-in user change it.
    ownerOf: (vehicle) => String(vehicle.userId),
    create: (values, viewer) =>
      ({ ...values, type: 'vehicles', userId: viewer.id }) as unknown as AnyResource,
  });

  app.post('/autopopulate-trips', async (request, reply) => {
    const viewer = signedIn(request);
    const trip = tripOf(String(readDocument(request.body).values.tripId));
    // This route does not go through writableRoutes, so it has to check the owner itself.
    if (trip.userId !== viewer.id) throw forbidden();
    if (!recommendStops(db, trip)) throw invalid('Stops', 'No stops found.');
    return reply.code(201).send(respond.one(request, withRoute(db, trip)));
  });

  app.get('/fuel-stations', async (request) => {
    const query = request.query as Query;
    const search = (name: string) => queryText(query, `filter[search][${name}]`);
    const [fuel, bigRig] = [search('fuel-types'), search('big-rig')];
    const route = { tripId: search('trip-route'), segmentFrom: search('trip-segment') };
    const isNear = makeNearRoute(db, route, MILES_TO_FUEL);
    // A station must pass all three tests. For fuel types one match is enough: "diesel,propane"
    // keeps a station that has either. The big-rig filter works only for the text "true"; any
    // other value leaves all stations in.
    const stations = getFuelStations(db).filter(
      (station) =>
        isNear(pointOf(station as unknown as Waypoint)) &&
        (!fuel || fuel.split(',').some((type) => (station.fuelTypes as string[]).includes(type))) &&
        (bigRig !== 'true' || station.bigRig === true),
    );
    return respond.many(request, stations, 1000);
  });
}
