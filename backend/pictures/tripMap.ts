import type { Database } from '../database';
import type { Point } from '../geo';
import { getLegs } from '../trips/legs';
import { pointOf, stopsOf } from '../trips/stops';
import type { Trip } from '../types';

const [WIDTH, HEIGHT, MARGIN] = [600, 400, 70];

/** A sketch map of a trip: its route, and its stops in order. */
export function drawTrip(db: Database, trip: Trip): string {
  const stops = stopsOf(db, trip.id).map(pointOf);
  const route = getLegs(db, trip).flatMap(({ line }) => line);
  const drawn = route.length > 0 ? route : stops;
  const all = [...drawn, ...stops];
  const [longitudes, latitudes] = [all.map(([longitude]) => longitude), all.map(([, latitude]) => latitude)];
  const [west, east] = [Math.min(...longitudes), Math.max(...longitudes)];
  const [south, north] = [Math.min(...latitudes), Math.max(...latitudes)];
  const span = Math.max(
    (east - west) / (WIDTH - 2 * MARGIN),
    ((north - south) * 1.3) / (HEIGHT - 2 * MARGIN),
    0.0001,
  );
  const toPixels = ([longitude, latitude]: Point) => [
    Math.round(WIDTH / 2 + (longitude - (west + east) / 2) / span),
    Math.round(HEIGHT / 2 + (((south + north) / 2 - latitude) * 1.3) / span),
  ];
  const line = drawn.map((point) => toPixels(point).join()).join(' ');
  const points = stops.map(toPixels);
  const pins = points
    .map(([x, y], index) => {
      const number = `<text x="${x}" y="${(y as number) + 5}" font-family="Fraunces" font-size="14" text-anchor="middle" fill="#ffffff">${index + 1}</text>`;
      return `<circle cx="${x}" cy="${y}" r="14" fill="#397c70" stroke="#ffffff" stroke-width="3"/>${number}`;
    })
    .join('');
  return (
    // Land and sea reach far beyond the map: it fills frames of any shape.
    `<rect x="-${WIDTH}" y="-${WIDTH}" width="${3 * WIDTH}" height="${3 * WIDTH}" fill="#eaf0e4"/>` +
    '<path d="M-600 300H0C120 260 180 340 320 300S520 330 600 280H1200V1000H-600Z" fill="#cfe3dc"/><path d="M380 -600V0C420 60 520 40 600 90H1200V-600Z" fill="#d9e6cf"/>' +
    `<polyline points="${line}" fill="none" stroke="#920b66" stroke-width="5" stroke-linejoin="round" stroke-linecap="round"/>${pins}`
  );
}
