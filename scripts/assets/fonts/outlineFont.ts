import paper from 'paper/dist/paper-core';
import svg2ttf from 'svg2ttf';

export interface Glyph {
  name: string;
  codePoint: number;
  /** Outline within an em square of `EM` units, y pointing down. */
  outline: paper.PathItem;
  width: number;
}

export const EM = 1024;
const DESCENT = 64;

/** A font whose line box is exactly the em square, so that a glyph is centred in a text as high as itself. */
export function buildOutlineFont(name: string, glyphs: Glyph[]): Buffer {
  const toFont = new paper.Matrix(1, 0, 0, -1, 0, EM - DESCENT);
  const rows = glyphs.map((glyph) => {
    const outline = glyph.outline.clone();
    outline.transform(toFont);
    const code = glyph.codePoint.toString(16);
    return `<glyph glyph-name="${glyph.name}" unicode="&#x${code};" horiz-adv-x="${Math.round(glyph.width)}" d="${outline.pathData}"/>`;
  });
  const svg = `<svg xmlns="http://www.w3.org/2000/svg"><defs><font id="${name}" horiz-adv-x="${EM}">
<font-face font-family="${name}" units-per-em="${EM}" ascent="${EM - DESCENT}" descent="${-DESCENT}"/>
<missing-glyph horiz-adv-x="${EM}"/>${rows.join('\n')}</font></defs></svg>`;
  // A fixed time stamp keeps the file the same from build to build.
  return Buffer.from(svg2ttf(svg, { ts: 0, version: '1.0' }).buffer);
}
