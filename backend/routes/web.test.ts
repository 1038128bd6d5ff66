/** @jest-environment node */
import { mkdirSync, mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createServer } from '../server';

const webRoot = mkdtempSync(join(tmpdir(), 'web-'));
mkdirSync(join(webRoot, 'assets'));
/**
 * The 32 hex digits before the extension are what makes the server treat the name as hashed. Each
 * file contains its own path, so the body of an answer tells which file was served.
 */
const hashed = 'assets/logo.0115b723f7e5a46827590c761dc4a04d.png';
for (const file of ['index.html', 'favicon.ico', hashed]) writeFileSync(join(webRoot, file), file);

test.each([
  [`/${hashed}`, hashed, 'public, max-age=31536000, immutable'],
  ['/favicon.ico', 'favicon.ico', 'no-cache'],
  ['/campgrounds/12', 'index.html', 'no-cache'],
])('%s answers with %s, to be kept as "%s"', async (path, file, cacheControl) => {
  // Port 0 lets the system pick a free port, so test runs side by side do not collide.
  const server = await createServer({ places: 1, webRoot });
  const answer = await fetch((await server.listen({ port: 0, host: '127.0.0.1' })) + path);
  expect([await answer.text(), answer.headers.get('cache-control')]).toEqual([file, cacheControl]);
  await server.close();
});
