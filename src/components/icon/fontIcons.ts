import { glyphNames } from './glyphs';

/** The glyph each icon key draws. */
export const fontIcons = glyphNames;

export type IconKey = keyof typeof fontIcons;

export const QuarvelIconKeys = Object.keys(fontIcons) as IconKey[];
