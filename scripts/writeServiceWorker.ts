import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

/** Adds to a finished browser build the worker that keeps its files on the device. */
export function writeServiceWorker(folder: string) {
  const page = readFileSync(join(folder, 'index.html'), 'utf8');
  const files = readdirSync(folder, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile())
    .map((entry) => join(entry.parentPath, entry.name).slice(join(folder, '/').length - 1))
    .filter((path) => /^\/(_expo\/static|assets)\//.test(path))
    .sort();
  const worker = readFileSync('scripts/serviceWorker.js', 'utf8');
  const build = createHash('sha256')
    .update(JSON.stringify([page, files]))
    .digest('hex')
    .slice(0, 16);
  const constants = Object.entries({ BUILD: build, FILES: files, PAGE: page }).map(
    ([name, value]) => `const ${name} = ${JSON.stringify(value)};\n`,
  );
  writeFileSync(join(folder, 'serviceWorker.js'), constants.join('') + worker);
}
