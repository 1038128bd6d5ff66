/*
 * Finds where lines cross each other, so that a road network can be cut at those places. All
 * segments are first sorted into a grid, and then only segments that share a cell are tested
 * against each other. Each crossing is noted for both lines, in no particular order, so a caller
 * that walks along a line has to sort its cuts.
 */
import type { Point } from '../geo';

/** A place on a line: the number of its segment and how far along that it lies, as in 3.5. */
export interface Cut {
  at: number;
  point: Point;
}

const CELL_DEGREES = 0.03;

/** Where two segments cross, as parts of their lengths. */
function cross([ax, ay]: Point, [bx, by]: Point, [cx, cy]: Point, [dx, dy]: Point) {
  const [rx, ry, sx, sy] = [bx - ax, by - ay, dx - cx, dy - cy];
  const area = rx * sy - ry * sx;
  // Parallel segments have no single crossing, even when they lie on top of each other.
  if (area === 0) return undefined;
  // For (0,0) to (4,0) and (1,-1) to (1,3) the area is 16 and both parts are 4 / 16 = 0.25, which
  // is the point (1,0).
  const along = ((cx - ax) * sy - (cy - ay) * sx) / area;
  const alongOther = ((cx - ax) * ry - (cy - ay) * rx) / area;
  // Segments that merely touch at an end do not count, so a line must reach past another to be
  // joined to it.
  const isOnBoth = along > 0 && along < 1 && alongOther > 0 && alongOther < 1;
  return isOnBoth ? { along, alongOther } : undefined;
}

/** For each line where others cross it. */
export function findCrossings(lines: Point[][]): Cut[][] {
  const cuts = lines.map((): Cut[] => []);
  const cells = new Map<number, { line: number; index: number }[]>();
  lines.forEach((points, line) => {
    for (let index = 0; index + 1 < points.length; index += 1) {
      const [[ax, ay], [bx, by]] = [points[index] as Point, points[index + 1] as Point];
      // A segment enters every cell of its bounding box, so two segments that cross are sure to
      // share one. Sorting lets the loops run upwards whatever the direction of the segment.
      const columns = [ax, bx].map((x) => Math.floor(x / CELL_DEGREES)).sort((a, b) => a - b);
      const rows = [ay, by].map((y) => Math.floor(y / CELL_DEGREES)).sort((a, b) => a - b);
      for (let x = columns[0] as number; x <= (columns[1] as number); x += 1) {
        for (let y = rows[0] as number; y <= (rows[1] as number); y += 1) {
          // One number for both indexes: column -3334 and row 1333 give -333398667. Rows of
          // latitudes stay far below 100,000, so no two cells get the same number.
          const cell = x * 100_000 + y;
          const segments = cells.get(cell);
          if (segments) segments.push({ line, index });
          else cells.set(cell, [{ line, index }]);
        }
      }
    }
  });
  for (const segments of cells.values()) {
    segments.forEach((a, position) => {
      for (const b of segments.slice(position + 1)) {
        if (a.line === b.line) continue;
        const [one, other] = [lines[a.line] as Point[], lines[b.line] as Point[]];
        const [start, end] = [one[a.index] as Point, one[a.index + 1] as Point];
        const found = cross(start, end, other[b.index] as Point, other[b.index + 1] as Point);
        if (!found) continue;
        const point: Point = [
          start[0] + (end[0] - start[0]) * found.along,
          start[1] + (end[1] - start[1]) * found.along,
        ];
        cuts[a.line]?.push({ at: a.index + found.along, point });
        cuts[b.line]?.push({ at: b.index + found.alongOther, point });
      }
    });
  }
  return cuts;
}
