/** @jest-environment node */
import { readdirSync, readFileSync } from 'node:fs';
import { Font } from 'fonteditor-core';
import sharp from 'sharp';
import { glyphCodePoints } from '../../src/components/icon/glyphs';
import { images } from '../../src/components/image/images';
import { fontFiles } from '../../src/platform/fonts/fontFiles';
import { stylePins } from './pictures/pins';

const readFont = (name: string) =>
  Font.create(readFileSync(`assets/fonts/${name}.ttf`), { type: 'ttf' }).get();

const decode = async (file: string) => (await sharp(file).raw().toBuffer({ resolveWithObject: true })).info;

test('every icon has an outline of its own code point in the icon font', () => {
  const drawn = readFont('quarvel-icons')
    .glyf.filter((glyph) => glyph.contours?.length)
    .flatMap((glyph) => glyph.unicode);
  const codePoints = Object.values(glyphCodePoints);
  expect(codePoints.filter((codePoint) => !drawn.includes(codePoint))).toEqual([]);
  expect(new Set(codePoints).size).toBe(codePoints.length);
});

test('phones find the headings under the names that the styles ask for', () => {
  for (const name of ['CooperLtBT-Bold', 'CooperBT-BoldItalic']) {
    expect(readFont(name).name.postScriptName).toBe(name);
  }
});

test('every font is a readable file', () => {
  for (const name of Object.keys(fontFiles)) expect(readFont(name).glyf.length).toBeGreaterThan(50);
});

test.each([
  ['assets/images', images],
  ['assets/map-pins', stylePins],
])('%s holds every listed picture in three densities', async (folder, manifest) => {
  const expected = Object.keys(manifest).flatMap((name) =>
    ['', '@2x', '@3x'].map((density) => `${name}${density}.png`),
  );
  expect(readdirSync(folder).sort()).toEqual(expected.sort());
  await Promise.all(
    Object.keys(manifest).map(async (name) => {
      const [single, , triple] = await Promise.all(
        ['', '@2x', '@3x'].map((density) => decode(`${folder}/${name}${density}.png`)),
      );
      expect([name, triple.width, triple.height]).toEqual([name, single.width * 3, single.height * 3]);
    }),
  );
});

test('every animation moves', () => {
  for (const file of readdirSync('assets/animations')) {
    const animation = JSON.parse(readFileSync(`assets/animations/${file}`, 'utf8'));
    expect(JSON.stringify(animation.layers)).toContain('"a":1');
    expect(animation.op).toBeGreaterThan(0);
  }
});
