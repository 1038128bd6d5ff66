/** A flick upwards carries the drawer ten times as far as one downwards. */
const tossFactor = (velocity: number) => (velocity < 0 ? 1 : 0.1);

export function projectedEnd(lastSnap: number, translation: number, velocity: number) {
  return lastSnap + translation + tossFactor(velocity) * velocity;
}

/** Index of the point nearest to a position; of two equally near ones the upper. */
export function nearestPoint(points: number[], position: number) {
  return points.reduce(
    (best, point, index) => (Math.abs(point - position) < Math.abs(points[best] - position) ? index : best),
    0,
  );
}

/** Where the drawer may be drawn; points that don't rise leave it at the top of its container. */
export function clampToPoints(position: number, first: number, last: number) {
  'worklet';
  return first < last ? Math.min(Math.max(position, first), last) : 0;
}
