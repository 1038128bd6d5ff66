import type { FastifyInstance, FastifyRequest } from 'fastify';
import set from 'lodash/set';
import { signedIn } from '../conventions';
import type { Database } from '../database';
import { forbidden, invalid, notFound } from '../errors';
import { type Responder, readDocument } from '../jsonApi';
import { isPaid, requestPayment } from '../payments';
import { sitesOf, updateReservation } from '../reservations';
import type { AnyResource, Place, Values } from '../types';
import { type IdParams, only } from './writable';

const fields = [
  ...['email', 'phone', 'name', 'startDate', 'endDate'],
  ...['campgroundAccommodationId', 'campsiteId', 'arrivalTime'],
];

/** A booking can begin before sign-in, so a reservation has no owner until a user is named. */
export function reservationRoutes(app: FastifyInstance, db: Database, respond: Responder): void {
  const reservations = db.other('reservations');

  const reservationOf = (request: FastifyRequest, id: string): AnyResource => {
    const reservation = reservations.get(id);
    if (!reservation) throw notFound('reservation');
    if (reservation.userId && reservation.userId !== signedIn(request).id) throw forbidden();
    return reservation;
  };

  const applyChanges = (request: FastifyRequest, reservation: AnyResource, values: Values) => {
    const changed = { ...reservation, ...only(values, fields) };
    // The form names the guest counts by path, or sends them as one object.
    changed.pricingInformation = {
      ...(changed.pricingInformation as object),
      ...(values.pricingInformation as object),
    };
    for (const [name, value] of Object.entries(values)) {
      if (name.startsWith('pricingInformation.')) set(changed, name, value);
    }
    checkStay(db, changed);
    if (request.viewer) changed.userId = request.viewer.id;
    Object.assign(reservation, changed);
    updateReservation(db, reservation);
  };

  app.post('/reservations', async (request, reply) => {
    const { values } = readDocument(request.body);
    const place = db.places.get(String(values.campgroundId));
    if (!place?.bookable) throw invalid('Campground', 'This campground cannot be booked here.');
    const reservation: AnyResource = {
      id: db.nextId(),
      type: 'reservations',
      campgroundId: place.id,
      userId: null,
      status: 'draft',
      pricingInformation: { guestCount: 1 },
      pendingChargeSecrets: [],
      cancellationTitle: 'Flexible',
      cancellationDescription:
        'Full refund up to 48 hours before check-in. After that the first night is charged.',
    };
    applyChanges(request, reservation, values);
    reservations.put(reservation);
    return reply.code(201).send(respond.one(request, reservation));
  });

  app.get<IdParams>('/reservations/:id', async (request) =>
    respond.one(request, reservationOf(request, request.params.id)),
  );

  app.patch<IdParams>('/reservations/:id', async (request) => {
    const reservation = reservationOf(request, request.params.id);
    if (reservation.status === 'confirmed') throw invalid('Booked', 'This stay is booked already.');
    if (isPaid(db, reservation)) throw invalid('Paid', 'This stay is paid for already.');
    applyChanges(request, reservation, readDocument(request.body).values);
    requestPayment(db, reservation);
    return respond.one(request, reservation);
  });

  app.get<IdParams>('/reservations/:id/reservation-items', async (request) => {
    const { id } = reservationOf(request, request.params.id);
    const items = db.other('reservation-items').all();
    return respond.many(
      request,
      items.filter((item) => item.reservationId === id),
    );
  });

  app.post('/reservation-requests', async (request, reply) => {
    const reservation = reservationOf(request, String(readDocument(request.body).values.reservationId));
    if (!reservation.campgroundAccommodationId) throw invalid('Site', 'Please choose a site first.');
    if (!isPaid(db, reservation)) throw invalid('Payment', 'This stay is not paid yet.');
    // Who did not hear the answer asks again.
    Object.assign(reservation, {
      status: 'confirmed',
      pendingChargeSecrets: [],
      confirmationCode: `QV-${reservation.id}`,
      confirmationText: `We have sent your receipt to **${reservation.email}**.`,
      faqText: 'Questions about your stay? [Write to us](mailto:help@quarvel.test).',
    });
    return reply.code(201).send(respond.one(request, reservation));
  });
}

function checkStay(db: Database, reservation: Values): void {
  const place = db.places.get(String(reservation.campgroundId)) as Place;
  const { startDate, endDate, campgroundAccommodationId: siteId } = reservation;
  if (startDate && endDate) {
    if (String(endDate) <= String(startDate)) throw invalid('Dates', 'Check-out must be after check-in.');
    const isFull = place.blockedDates?.some((date) => date >= String(startDate) && date < String(endDate));
    if (isFull) throw invalid('Dates', 'These dates are not available any more.');
  }
  if (siteId && !sitesOf(place).some(({ id }) => id === siteId))
    throw invalid('Site', 'Please choose another site.');
}
