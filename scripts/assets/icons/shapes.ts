import { readFileSync } from 'node:fs';
import paper from 'paper/dist/paper-core';

/** Glyph outlines are drawn on a grid of 24 x 24 with y pointing down. */
export const GRID = 24;

paper.setup(new paper.Size(GRID, GRID));

export type Shape = paper.PathItem;
type Point = [x: number, y: number];

/** An icon of the Material Design Icons package. */
export function mdi(name: string): Shape {
  const svg = readFileSync(`node_modules/@mdi/svg/svg/${name}.svg`, 'utf8');
  const pathData = svg.match(/ d="([^"]+)"/)?.[1];
  if (!pathData) throw new Error(`No outline in the icon ${name}`);
  return outline(pathData);
}

export function outline(pathData: string): Shape {
  return new paper.CompoundPath(pathData);
}

export function circle(x: number, y: number, radius: number): Shape {
  return new paper.Path.Circle(new paper.Point(x, y), radius);
}

export function ring(x: number, y: number, radius: number, width: number): Shape {
  return circle(x, y, radius).subtract(circle(x, y, radius - width));
}

export function polygon(...points: Point[]): Shape {
  return new paper.Path({ segments: points, closed: true });
}

export function box(x: number, y: number, width: number, height: number, radius = 0): Shape {
  return new paper.Path.Rectangle(new paper.Rectangle(x, y, width, height), new paper.Size(radius, radius));
}

export function join(...shapes: Shape[]): Shape {
  return shapes.reduce((all, shape) => all.unite(shape));
}

/** A line of even width with round ends and corners along an open path. */
export function line(pathData: string, width: number): Shape {
  const path = new paper.Path(pathData);
  const parts = path.segments.map(({ point }) => circle(point.x, point.y, width / 2));
  for (const curve of path.curves) {
    const steps = curve.isStraight() ? 1 : 16;
    const times = Array.from({ length: steps + 1 }, (_, i) => i / steps);
    const side = (sign: number) =>
      times.map((t): Point => {
        const point = curve.getPointAtTime(t).add(curve.getNormalAtTime(t).multiply((sign * width) / 2));
        return [point.x, point.y];
      });
    parts.push(polygon(...side(1), ...side(-1).reverse()));
  }
  return join(...parts);
}

/** The shape drawn smaller or larger, its grid's top left corner at the given place. */
export function place(shape: Shape, scale: number, x: number, y: number): Shape {
  const copy = shape.clone();
  copy.scale(scale, new paper.Point(0, 0));
  copy.translate(new paper.Point(x, y));
  return copy;
}

export function slashed(shape: Shape): Shape {
  const gap = polygon([1.3, 3.2], [4, 0.5], [23.5, 20], [20.8, 22.7]);
  const slash = polygon([1.4, 4.4], [2.7, 3.1], [21.3, 21.7], [20, 23]);
  return shape.subtract(gap).unite(slash);
}

/** The shape made room for a small plus in its top right corner. */
export function withPlus(shape: Shape): Shape {
  return join(shape.subtract(circle(19, 5, 5.4)), box(18, 1, 2, 8), box(15, 4, 8, 2));
}
