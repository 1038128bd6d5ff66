import { box, circle, join, line, outline, polygon, ring, type Shape } from './shapes';

/** The flame in the lantern, with a small hollow at its foot. */
export const flame = (): Shape =>
  outline(
    'M12.3 8.4c.5 2 3.1 3 3.1 5.6A3.4 3.4 0 0 1 12 17.4 3.4 3.4 0 0 1 8.6 14c0-1.3.6-2.2 1.4-3 .1.9.5 1.4 1 1.6-.2-1.6.2-3.2 1.3-4.2z',
  ).subtract(circle(12, 15.3, 0.9));

export const lanternFrame = (): Shape =>
  join(
    line('M6.3 9C4.4 -1.8 19.6 -1.8 17.7 9', 1.4),
    polygon([10.4, 3.6], [13.6, 3.6], [15.6, 6.8], [8.4, 6.8]),
    ring(12, 13, 7.2, 1.7),
    box(7, 19.2, 10, 1.6, 0.6),
    box(5.6, 21.4, 12.8, 2.2, 0.9),
  );

/** The brand mark: a lantern with its light on. */
export const lantern = (): Shape => join(lanternFrame(), flame());
