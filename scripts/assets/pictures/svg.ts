/** Small helpers for drawing in SVG text. Every shape stands with its foot at the place given to `at`. */

export const group = (...parts: string[]) => parts.join('');

export function at(
  x: number,
  y: number,
  content: string,
  scale = 1,
  { flip = false, turn = 0 } = {},
): string {
  const turned = turn ? ` rotate(${turn})` : '';
  return `<g transform="translate(${x} ${y})${turned} scale(${flip ? -scale : scale} ${scale})">${content}</g>`;
}

export const path = (d: string, fill: string, extra = '') => `<path d="${d}" fill="${fill}" ${extra}/>`;

export const stroke = (d: string, color: string, width: number, extra = '') =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${extra}/>`;

export const circle = (x: number, y: number, r: number, fill: string, extra = '') =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}" ${extra}/>`;

export const ellipse = (x: number, y: number, rx: number, ry: number, fill: string, extra = '') =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}" ${extra}/>`;

export const rect = (x: number, y: number, w: number, h: number, fill: string, r = 0, extra = '') =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${r}" fill="${fill}" ${extra}/>`;

export const fade = (opacity: number, content: string) => `<g opacity="${opacity}">${content}</g>`;

let clips = 0;

/** The content as far as it lies within the path. */
export function clip(d: string, content: string): string {
  const id = `clip${clips++}`;
  return `<clipPath id="${id}"><path d="${d}"/></clipPath><g clip-path="url(#${id})">${content}</g>`;
}

export const boxPath = (x: number, y: number, w: number, h: number, r = 0) =>
  `M${x + r} ${y}h${w - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}v${h - 2 * r}a${r} ${r} 0 0 1 ${-r} ${r}h${2 * r - w}a${r} ${r} 0 0 1 ${-r} ${-r}v${2 * r - h}a${r} ${r} 0 0 1 ${r} ${-r}z`;

/** A smooth line through the points; a closed one has no corner where it meets itself. */
export function curve(points: [number, number][], closed = false): string {
  const count = points.length;
  const point = (i: number) => points[closed ? (i + count) % count : Math.min(Math.max(i, 0), count - 1)];
  let d = `M${point(0).join(' ')}`;
  for (let i = 0; i < (closed ? count : count - 1); i++) {
    const [before, from, to, after] = [point(i - 1), point(i), point(i + 1), point(i + 2)];
    const [x1, y1] = [from[0] + (to[0] - before[0]) / 6, from[1] + (to[1] - before[1]) / 6];
    const [x2, y2] = [to[0] - (after[0] - from[0]) / 6, to[1] - (after[1] - from[1]) / 6];
    d += `C${x1} ${y1} ${x2} ${y2} ${to.join(' ')}`;
  }
  return closed ? `${d}z` : d;
}

export interface TextStyle {
  size: number;
  fill: string;
  font?: string;
  weight?: number;
  anchor?: 'start' | 'middle' | 'end';
  spacing?: number;
}

export function text(x: number, y: number, content: string, style: TextStyle): string {
  const { size, fill, font = 'Montserrat', weight = 700, anchor = 'middle', spacing = 0 } = style;
  return `<text x="${x}" y="${y}" font-family="${font}" font-weight="${weight}" font-size="${size}" fill="${fill}" text-anchor="${anchor}" letter-spacing="${spacing}">${content}</text>`;
}
