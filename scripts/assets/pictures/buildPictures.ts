import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { appIcons } from './appIcons';
import { listPins, stylePins } from './pins';
import { type Picture, renderPng } from './render';
import { accounts } from './scenes/accounts';
import { camping } from './scenes/camping';
import { mapLayers } from './scenes/mapLayers';
import { marks } from './scenes/marks';
import { shell } from './scenes/shell';
import { trips } from './scenes/trips';

const images = { ...shell, ...marks, ...accounts, ...mapLayers, ...camping, ...trips, ...listPins };

export async function buildPictures(): Promise<void> {
  await renderSet('assets/images', images);
  await renderSet('assets/map-pins', stylePins);
  writeManifest(images);

  mkdirSync('assets/app', { recursive: true });
  for (const [name, picture] of Object.entries(appIcons)) {
    writeFileSync(join('assets/app', `${name}.png`), await renderPng(picture, 1));
  }
}

/** Every picture in the three densities among which the app's image view picks. */
async function renderSet(folder: string, pictures: Record<string, Picture>): Promise<void> {
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder, { recursive: true });
  const files = Object.entries(pictures).flatMap(([name, picture]) =>
    [1, 2, 3].map(async (scale) => {
      const density = scale === 1 ? '' : `@${scale}x`;
      writeFileSync(join(folder, `${name}${density}.png`), await renderPng(picture, scale));
    }),
  );
  await Promise.all(files);
}

function writeManifest(pictures: Record<string, Picture>): void {
  const rows = Object.keys(pictures)
    .sort()
    .map((key) => `  ${/^\w+$/.test(key) ? key : `'${key}'`}: require('../../../assets/images/${key}.png'),`);
  writeFileSync(
    'src/components/image/images.ts',
    `/** The pictures shipped with the app, by resource name. Written by \`npm run assets\`. */\nexport const images = {\n${rows.join('\n')}\n} as const;\n`,
  );
}
