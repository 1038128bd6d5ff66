import { copyFileSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import subsetFont from 'subset-font';
import { renameFont } from './renameFont';

const packages = 'node_modules/@expo-google-fonts';

const montserrat = {
  Montserrat: '400Regular',
  'Montserrat-Medium': '500Medium',
  'Montserrat-MediumItalic': '500Medium_Italic',
  'Montserrat-SemiBold': '600SemiBold',
  'Montserrat-Bold': '700Bold',
  'Montserrat-BoldItalic': '700Bold_Italic',
};

/** The headings' typeface is Fraunces, shipped under the names that the styles ask for. */
const headings = {
  'CooperLtBT-Bold': { face: '700Bold', family: 'CooperLtBT', style: 'Bold' },
  'CooperBT-BoldItalic': { face: '700Bold_Italic', family: 'CooperBT', style: 'Bold Italic' },
};

// Latin with its accents, punctuation, currency, arrows and the few signs that texts use.
const characters = [
  [0x20, 0x7e],
  [0xa0, 0x17f],
  [0x2010, 0x2027],
  [0x202f, 0x203a],
  [0x20ac, 0x20ac],
  [0x2122, 0x2122],
  [0x2190, 0x2193],
  [0x2212, 0x2215],
  [0x2248, 0x2265],
]
  .flatMap(([from, to]) => Array.from({ length: to - from + 1 }, (_, i) => String.fromCodePoint(from + i)))
  .join('');

export async function buildTextFonts(folder: string): Promise<void> {
  for (const [name, face] of Object.entries(montserrat)) {
    writeFileSync(join(folder, `${name}.ttf`), await subset('montserrat', `Montserrat_${face}`, face));
  }
  for (const [postScript, { face, family, style }] of Object.entries(headings)) {
    const font = await subset('fraunces', `Fraunces_${face}`, face);
    writeFileSync(join(folder, `${postScript}.ttf`), renameFont(font, { family, style, postScript }));
  }
  copyFileSync(join(packages, 'montserrat/LICENSE_FONT'), join(folder, 'LICENSE-Montserrat.txt'));
  copyFileSync(join(packages, 'fraunces/LICENSE_FONT'), join(folder, 'LICENSE-Fraunces.txt'));
}

function subset(family: string, file: string, face: string): Promise<Buffer> {
  return subsetFont(readFileSync(join(packages, family, face, `${file}.ttf`)), characters, {
    targetFormat: 'truetype',
    keepFeatures: ['kern', 'mark', 'mkmk', 'ccmp', 'locl', 'liga'],
    preserveNameIds: [0, 13, 14],
  });
}
