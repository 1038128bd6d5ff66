import { copyFileSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import paper from 'paper/dist/paper-core';
import { feature } from 'topojson-client';
import type { GeometryCollection, Topology } from 'topojson-specification';
import { buildOutlineFont, EM, type Glyph } from './outlineFont';

const name = 'Stateface-Regular';

/** The character that draws each state, in the order of the characters "A" to "Z" and "a" to "y". */
const states = [
  ...['Alaska', 'Alabama', 'Arkansas', 'Arizona', 'California', 'Colorado', 'Connecticut', 'Delaware'],
  ...['Florida', 'Georgia', 'Hawaii', 'Iowa', 'Idaho', 'Illinois', 'Indiana', 'Kansas', 'Kentucky'],
  ...['Louisiana', 'Massachusetts', 'Maryland', 'Maine', 'Michigan', 'Minnesota', 'Missouri', 'Mississippi'],
  ...['Montana', 'North Carolina', 'North Dakota', 'Nebraska', 'New Hampshire', 'New Jersey', 'New Mexico'],
  ...['Nevada', 'New York', 'Ohio', 'Oklahoma', 'Oregon', 'Pennsylvania', 'Rhode Island', 'South Carolina'],
  ...['South Dakota', 'Tennessee', 'Texas', 'Utah', 'Virginia', 'Vermont', 'Washington', 'Wisconsin'],
  ...['West Virginia', 'Wyoming', 'District of Columbia'],
];
const characters = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxy';

type Position = [longitude: number, latitude: number];

export function buildStateFont(folder: string): void {
  const atlas: Topology<{ states: GeometryCollection<{ name: string }> }> = JSON.parse(
    readFileSync('node_modules/us-atlas/states-10m.json', 'utf8'),
  );
  const shapes = feature(atlas, atlas.objects.states).features;
  const glyphs = states.map((state, index): Glyph => {
    const geometry = shapes.find((shape) => shape.properties.name === state)?.geometry;
    if (geometry?.type !== 'Polygon' && geometry?.type !== 'MultiPolygon')
      throw new Error(`No shape of ${state}`);
    const polygons = geometry.type === 'Polygon' ? [geometry.coordinates] : geometry.coordinates;
    const outline = fitToEm(project(polygons.map(([border]) => border as Position[])));
    return {
      name: state.replaceAll(' ', '_'),
      codePoint: characters.charCodeAt(index),
      outline,
      width: outline.bounds.width + EM / 16,
    };
  });
  writeFileSync(join(folder, `${name}.ttf`), buildOutlineFont(name, glyphs));
  copyFileSync('node_modules/us-atlas/LICENSE', join(folder, 'LICENSE-us-atlas.txt'));
}

/** Lambert's equal-area view straight down on the middle of the largest border, so every state stands upright. */
function project(borders: Position[][]): Position[][] {
  const largest = borders.reduce((a, b) => (b.length > a.length ? b : a));
  const longitudes = largest.map(([longitude]) => longitude);
  const latitudes = largest.map(([, latitude]) => latitude);
  const middle = (values: number[]) => ((Math.min(...values) + Math.max(...values)) / 2) * (Math.PI / 180);
  const [lon0, lat0] = [middle(longitudes), middle(latitudes)];
  return borders.map((border) =>
    border.map(([longitude, latitude]) => {
      const lon = longitude * (Math.PI / 180) - lon0;
      const lat = latitude * (Math.PI / 180);
      const cosine = Math.sin(lat0) * Math.sin(lat) + Math.cos(lat0) * Math.cos(lat) * Math.cos(lon);
      const k = Math.sqrt(2 / (1 + cosine));
      const y = Math.cos(lat0) * Math.sin(lat) - Math.sin(lat0) * Math.cos(lat) * Math.cos(lon);
      return [k * Math.cos(lat) * Math.sin(lon), -k * y];
    }),
  );
}

/** One outline as large as the em square allows, without islands and bends too small to see at text size. */
function fitToEm(borders: Position[][]): paper.PathItem {
  const shape = new paper.CompoundPath({
    children: borders.map((border) => new paper.Path({ segments: border.slice(0, -1), closed: true })),
  });
  const borderAreas = shape.children.map((border) => Math.abs((border as paper.Path).area));
  const smallest = Math.max(...borderAreas) / 500;
  [...shape.children].forEach((border, i) => {
    if (borderAreas[i] < smallest) border.remove();
  });
  const size = EM * 0.94;
  shape.scale(size / Math.max(shape.bounds.width, shape.bounds.height), new paper.Point(0, 0));
  for (const border of shape.children as paper.Path[]) {
    border.segments = thin(border.segments.map((segment) => segment.point)).map((p) => new paper.Segment(p));
  }
  shape.translate(
    new paper.Point(EM / 32 - shape.bounds.left, (EM - shape.bounds.height) / 2 - shape.bounds.top),
  );
  return shape;
}

/** Drops the points that lie closer than 3 units to the line between their kept neighbours. */
function thin(points: paper.Point[]): paper.Point[] {
  if (points.length < 3) return points;
  const [first, last] = [points[0], points[points.length - 1]];
  const chord = last.subtract(first);
  const distances = points.map((point) => {
    const offset = point.subtract(first);
    return chord.length === 0 ? offset.length : Math.abs(chord.cross(offset)) / chord.length;
  });
  const farthest = distances.indexOf(Math.max(...distances));
  if (distances[farthest] < 3) return [first, last];
  return [...thin(points.slice(0, farthest + 1)).slice(0, -1), ...thin(points.slice(farthest))];
}
