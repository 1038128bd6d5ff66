import '../icons/shapes';
import paper from 'paper/dist/paper-core';
import { transform } from './lottie';

type Attributes = Record<string, string>;

const round = (value: number) => Math.round(value * 100) / 100;
const pair = (point: paper.Point) => [round(point.x), round(point.y)];

/** Turns a drawing made with the pictures' SVG helpers into Lottie shapes. */
export function svgShapes(svg: string): object[] {
  const open: { attributes: Attributes; items: object[] }[] = [{ attributes: {}, items: [] }];
  for (const [, closing, tag, text] of svg.matchAll(/<(\/?)(\w+)([^>]*)>/g)) {
    if (closing) {
      const done = open.pop();
      if (done) open[open.length - 1].items.unshift(grouped(done.items, done.attributes));
      continue;
    }
    const attributes = Object.fromEntries(
      [...text.matchAll(/([\w-]+)="([^"]*)"/g)].map(([, key, value]) => [key, value]),
    );
    if (tag === 'g') open.push({ attributes, items: [] });
    else
      open[open.length - 1].items.unshift(
        grouped([outline(tag, attributes), ...paints(attributes)], attributes),
      );
  }
  return open[0].items;
}

function grouped(items: object[], attributes: Attributes): object {
  const numbers = (name: string) =>
    attributes.transform
      ?.match(new RegExp(`${name}\\(([^)]*)\\)`))?.[1]
      .split(/[ ,]+/)
      .map(Number);
  const motion = {
    position: numbers('translate'),
    scale: numbers('scale')?.map((factor) => round(factor * 100)),
    turn: numbers('rotate')?.[0],
    opacity: Number(attributes.opacity ?? 1) * 100,
  };
  return { ty: 'gr', it: [...items, { ty: 'tr', ...transform(motion) }] };
}

function outline(tag: string, attributes: Attributes): object {
  const number = (name: string) => Number(attributes[name] ?? 0);
  const fixed = (k: number | number[]) => ({ a: 0, k });
  const [x, y, width, height] = [number('x'), number('y'), number('width'), number('height')];
  switch (tag) {
    case 'circle':
      return {
        ty: 'el',
        p: fixed([number('cx'), number('cy')]),
        s: fixed([number('r') * 2, number('r') * 2]),
      };
    case 'ellipse':
      return {
        ty: 'el',
        p: fixed([number('cx'), number('cy')]),
        s: fixed([number('rx') * 2, number('ry') * 2]),
      };
    case 'rect':
      return {
        ty: 'rc',
        p: fixed([x + width / 2, y + height / 2]),
        s: fixed([width, height]),
        r: fixed(number('rx')),
      };
    case 'path':
      return { ty: 'gr', it: [...pathShapes(attributes.d), { ty: 'tr', ...transform({}) }] };
    default:
      throw new Error(`An animation cannot hold <${tag}>`);
  }
}

function pathShapes(d: string): object[] {
  const compound = new paper.CompoundPath(d);
  return (compound.children as paper.Path[]).map(({ segments, closed }) => ({
    ty: 'sh',
    ks: {
      a: 0,
      k: {
        i: segments.map(({ handleIn }) => pair(handleIn)),
        o: segments.map(({ handleOut }) => pair(handleOut)),
        v: segments.map(({ point }) => pair(point)),
        c: closed,
      },
    },
  }));
}

function paints(attributes: Attributes): object[] {
  const paint = (color: string) => {
    const hex = color.length === 4 ? color.replace(/[^#]/g, '$&$&') : color;
    return { a: 0, k: [1, 3, 5].map((i) => round(Number.parseInt(hex.slice(i, i + 2), 16) / 255)).concat(1) };
  };
  const fixed = (k: number) => ({ a: 0, k });
  const items: object[] = [];
  if (attributes.stroke) {
    const dashes = attributes['stroke-dasharray']?.split(' ').map(Number);
    items.push({
      ty: 'st',
      c: paint(attributes.stroke),
      o: fixed(100),
      w: fixed(Number(attributes['stroke-width'])),
      lc: 2,
      lj: 2,
      ...(dashes && { d: dashes.map((length, i) => ({ n: i % 2 ? 'g' : 'd', v: fixed(length) })) }),
    });
  }
  if (attributes.fill !== 'none') items.push({ ty: 'fl', c: paint(attributes.fill), o: fixed(100), r: 1 });
  return items;
}
