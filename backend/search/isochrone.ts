import { type Point, pointAt } from '../geo';

const MILES_PER_HOUR = 46;

export function hoursOf(duration: string): number {
  const amount = Number.parseFloat(duration);
  return duration.endsWith('m') ? amount / 60 : amount;
}

/** About where one gets to in the time: a ring with bays and capes, as roads make it. */
export function isochrone(origin: Point, duration: string): Point[] {
  const reach = hoursOf(duration) * MILES_PER_HOUR;
  const shift = (origin[0] + origin[1]) * 7;
  const ring = Array.from({ length: 72 }, (_, step) => {
    const angle = (step / 72) * 2 * Math.PI;
    const wobble =
      Math.sin(angle * 3 + shift) * 0.1 + Math.sin(angle * 7 - shift) * 0.07 + Math.cos(angle * 2) * 0.05;
    return pointAt(origin, reach * (0.85 + wobble), step * 5);
  });
  return [...ring, ring[0] as Point];
}
