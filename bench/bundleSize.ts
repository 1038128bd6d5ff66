// What a first visit loads before anything shows.
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';

const LIMIT_KB = 700;
const FOLDER = 'dist/web/_expo/static/js/web';

export function benchBundleSize() {
  const page = readFileSync('dist/web/index.html', 'utf8');
  const first = readdirSync(FOLDER).filter((file) => file.endsWith('.js') && page.includes(file));
  const size = first.reduce((sum, file) => sum + gzipSync(readFileSync(join(FOLDER, file))).length, 0) / 1000;
  console.log(`first bundle: ${size.toFixed(0)} kB compressed (at most ${LIMIT_KB})`);
  return size <= LIMIT_KB;
}
