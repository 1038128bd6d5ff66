import type { GlyphName } from '../../../src/components/icon/glyphs';
import { drawings } from './drawings';
import { mdi, type Shape } from './shapes';

export function glyphOutline(name: GlyphName): Shape {
  const drawing = drawings[name];
  return typeof drawing === 'string' ? mdi(drawing) : drawing();
}
