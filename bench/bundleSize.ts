// What a first visit loads before anything shows, and what the later screens share (loaded with the first of them).
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';

const LIMIT_KB = 700;
const BUILD = 'dist/web';

function compressedKb(paths: string[]) {
  return paths.reduce((sum, path) => sum + gzipSync(readFileSync(join(BUILD, path))).length, 0) / 1000;
}

export function benchBundleSize() {
  const page = readFileSync(join(BUILD, 'index.html'), 'utf8');
  const find = (pattern: RegExp) => Array.from(page.matchAll(pattern), ([, path]) => path as string);
  const first = compressedKb(find(/<script src="([^"]+)"/g));
  const shared = compressedKb(find(/sharedCode = "([^"]+)"/g));
  console.log(
    `first bundle: ${first.toFixed(0)} kB compressed (at most ${LIMIT_KB}); shared by later screens: ${shared.toFixed(0)} kB`,
  );
  return first > 0 && first <= LIMIT_KB;
}
