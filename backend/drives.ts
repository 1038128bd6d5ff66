import type { Database } from './database';
import { milesBetween, type Point } from './geo';
import type { AnyResource, Place, Values } from './types';

const LINKS = 3;

const pointOf = (row: Values): Point => [Number(row.longitude), Number(row.latitude)];

function nearest<T extends Values>(place: Place, rows: T[]) {
  return rows
    .map((row) => ({ row, miles: milesBetween(pointOf(place), pointOf(row)) }))
    .sort((a, b) => a.miles - b.miles)
    .slice(0, LINKS);
}

function link(place: Place, index: number, miles: number, values: Values): AnyResource {
  // Winding roads: a fifth longer than the straight line, at 48 miles an hour.
  const minutes = Math.max(5, Math.round(((miles * 1.2) / 48) * 60));
  const hours = Math.floor(minutes / 60);
  return {
    id: `${Number(place.id) * 10 + index}`,
    type: 'driving-links',
    ...values,
    durationSeconds: minutes * 60,
    formattedDuration: hours > 0 ? `${hours} hr ${minutes % 60} min` : `${minutes} min`,
  };
}

/** How long it takes from the cities around. */
export const drivesFromCities = (db: Database, place: Place): AnyResource[] =>
  nearest(
    place,
    db
      .other('places')
      .all()
      .filter(({ isMetro }) => isMetro),
  ).map(({ row, miles }, index) =>
    link(place, index, miles, {
      originId: row.id,
      originType: 'Place',
      destinationId: place.id,
      role: 'nearby_metro',
      destinationLabel: place.name,
    }),
  );

/** Other campgrounds worth a detour: near, and with something to look at. */
export const detoursFrom = (db: Database, place: Place): AnyResource[] =>
  nearest(
    place,
    db.places.where(
      ({ type, id, photoUrl }) => type === 'campgrounds' && id !== place.id && photoUrl !== null,
    ),
  ).map(({ row, miles }, index) =>
    link(place, LINKS + index, miles, {
      originId: place.id,
      originType: 'Campground',
      destinationId: row.id,
      role: 'detours',
      destinationLabel: row.name,
    }),
  );
