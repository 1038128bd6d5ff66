import type { Database } from './database';

export type Point = [longitude: number, latitude: number];

const rad = (degrees: number) => (degrees * Math.PI) / 180;

export function milesBetween([lon1, lat1]: Point, [lon2, lat2]: Point): number {
  const a =
    Math.sin(rad(lat2 - lat1) / 2) ** 2 +
    Math.cos(rad(lat1)) * Math.cos(rad(lat2)) * Math.sin(rad(lon2 - lon1) / 2) ** 2;
  return 3958.8 * 2 * Math.asin(Math.min(1, Math.sqrt(a)));
}

/** The point `miles` away in the direction `bearing` (degrees), good enough for map distances. */
export function pointAt([lon, lat]: Point, miles: number, bearing: number): Point {
  const north = (miles * Math.cos(rad(bearing))) / 69;
  const east = (miles * Math.sin(rad(bearing))) / (69 * Math.cos(rad(lat)));
  return [lon + east, lat + north];
}

export function insideRing([x, y]: Point, ring: Point[]): boolean {
  let inside = false;
  for (let i = 0, j = ring.length - 1; i < ring.length; j = i, i += 1) {
    const [xi, yi] = ring[i] as Point;
    const [xj, yj] = ring[j] as Point;
    if (yi > y !== yj > y && x < ((xj - xi) * (y - yi)) / (yj - yi) + xi) inside = !inside;
  }
  return inside;
}

/** Encoded polyline with five decimals. */
export function encodePolyline(points: Point[]): string {
  let [lastLat, lastLon] = [0, 0];
  const encode = (difference: number) => {
    let value = difference < 0 ? ~(difference << 1) : difference << 1;
    let text = '';
    while (value >= 0x20) {
      text += String.fromCharCode((0x20 | (value & 0x1f)) + 63);
      value >>= 5;
    }
    return text + String.fromCharCode(value + 63);
  };
  return points
    .map(([lon, lat]) => {
      const [nextLat, nextLon] = [Math.round(lat * 1e5), Math.round(lon * 1e5)];
      const text = encode(nextLat - lastLat) + encode(nextLon - lastLon);
      [lastLat, lastLon] = [nextLat, nextLon];
      return text;
    })
    .join('');
}

export interface Town {
  name: string;
  region: string;
  regionName: string;
}

export function nearestTown(db: Database, longitude: number, latitude: number): Town | undefined {
  let nearest: Town | undefined;
  let distance = Number.POSITIVE_INFINITY;
  for (const place of db.other('places').values()) {
    const miles = milesBetween([longitude, latitude], [Number(place.longitude), Number(place.latitude)]);
    if (place.placeType !== 'city' || miles >= distance) continue;
    distance = miles;
    nearest = place as unknown as Town;
  }
  return nearest;
}
