import { copyFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { type GlyphName, glyphCodePoints } from '../../../src/components/icon/glyphs';
import { buildOutlineFont, EM, type Glyph } from '../fonts/outlineFont';
import { glyphOutline } from './glyphOutline';
import { GRID, place } from './shapes';

const name = 'quarvel-icons';

export function buildIconFont(folder: string): void {
  const glyphs = Object.entries(glyphCodePoints).map(([glyph, codePoint]): Glyph => {
    const shape = glyphOutline(glyph as GlyphName);
    // Only the word mark is wider than the grid.
    const columns = Math.max(GRID, Math.ceil(shape.bounds.right));
    return {
      name: glyph,
      codePoint,
      outline: place(shape, EM / GRID, 0, 0),
      width: (columns * EM) / GRID,
    };
  });
  writeFileSync(join(folder, `${name}.ttf`), buildOutlineFont(name, glyphs));
  writeFileSync(join(folder, `${name}.selection.json`), `${JSON.stringify(selection(glyphs))}\n`);
  copyFileSync('node_modules/@mdi/svg/LICENSE', join(folder, 'LICENSE-Material-Design-Icons.txt'));
}

/** The font as an IcoMoon selection, in which font editors open it. */
function selection(glyphs: Glyph[]) {
  return {
    IcoMoonType: 'selection',
    icons: glyphs.map((glyph, index) => ({
      icon: {
        paths: [glyph.outline.pathData],
        attrs: [],
        width: glyph.width,
        grid: GRID,
        tags: [glyph.name],
      },
      attrs: [],
      properties: { order: index + 1, id: index, prevSize: 32, code: glyph.codePoint, name: glyph.name },
      setIdx: 0,
      setId: 0,
      iconIdx: index,
    })),
    height: EM,
    metadata: { name },
    preferences: {
      fontPref: {
        prefix: 'icon-',
        metadata: { fontFamily: name, majorVersion: 1, minorVersion: 0 },
        metrics: { emSize: EM, baseline: 6.25, whitespace: 50 },
      },
    },
  };
}
