/** Two limits on what a browser loads before anything shows. They keep the start fast, whatever is added later. */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { findOwnFiles, isOf, readSourceMap, type SourceMap } from './sourceMaps';

/** The settings of all accounts take half a kB of it. */
const LIMIT_KB = 422;

/** Each comes with the first screen that uses it. */
const LATER_PACKAGES = [
  '@gorhom/bottom-sheet',
  '@rnmapbox/maps',
  '@shopify/flash-list',
  'expo-image',
  'lottie-web',
  'maplibre-gl',
  'markdown-it',
  'mustache',
  'react-native-gesture-handler',
  'react-native-mask-input',
  'react-native-reanimated',
  'react-native-svg',
  'react-native-worklets',
  'sql.js',
];

/** The app's own files that bring a package in. */
const findImporters = (name: string, map: SourceMap) =>
  findOwnFiles(new RegExp(`(import|export) (?!type)[^;]*from '${name}['/]`), map);

/** Reads a build that has its source maps; prints the size, and what is wrong with it. */
export function checkFirstBundle(folder: string): boolean {
  const page = readFileSync(join(folder, 'index.html'), 'utf8');
  const scripts = Array.from(page.matchAll(/<script src="([^"]+)"/g), ([, path]) => join(folder, path));
  const size = scripts.reduce((sum, path) => sum + gzipSync(readFileSync(path)).length, 0) / 1000;
  console.log(`First bundle: ${size.toFixed(0)} kB compressed (at most ${LIMIT_KB}).`);

  const maps = scripts.map((path) => readSourceMap(`${path}.map`));
  const early = LATER_PACKAGES.filter((name) =>
    maps.some(({ sources }) => sources.some((path) => isOf(name, path))),
  );
  for (const name of early) {
    const importers = maps.flatMap((map) => findImporters(name, map));
    console.error(
      `${name} must not be in the first bundle. Imported by: ${importers.join(', ') || 'a library'}`,
    );
  }
  return size > 0 && size <= LIMIT_KB && early.length === 0;
}
