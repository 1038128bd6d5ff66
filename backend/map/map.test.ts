/** @jest-environment node */
import { readdirSync } from 'node:fs';
import type { StyleSpecification } from 'maplibre-gl';
import { createServer } from '../server';

/**
 * These are names of vector tile parts, used below both to pick style layers and to search the
 * tile's bytes.
 */
const SWITCHED = ['BLM', 'USFS', 'NPS', 'tmobile', 'verizon', 'att'];

let app: Awaited<ReturnType<typeof createServer>>;
let origin: string;
beforeAll(async () => {
  app = await createServer({ places: 5 });
  // Port 0 lets the system pick a free port; `listen` resolves to the full address.
  origin = await app.listen({ port: 0, host: '127.0.0.1' });
});
afterAll(() => app.close());

const get = (path: string) => fetch(new URL(path, origin));
const getBytes = async (path: string) => Buffer.from(await (await get(path)).arrayBuffer());

test.each(['search', 'satellite'])('the style "%s" has what the app looks for', async (name) => {
  const style: StyleSpecification = await (await get(`/map/style/${name}.json`)).json();
  const ids = style.layers.map(({ id }) => id);
  // A missing shield layer gives -1, which is greater than no index, so this covers its presence
  // too.
  expect(ids.indexOf('road-shields-black')).toBeGreaterThan(ids.indexOf('road-motorway'));
  for (const part of SWITCHED) {
    const layers = style.layers.filter((layer) => 'source-layer' in layer && layer['source-layer'] === part);
    expect(layers.length).toBeGreaterThan(0);
    for (const { layout } of layers) expect(layout?.visibility).toBe('none');
  }
  const sprite = await (await get(`${style.sprite}@2x.json`)).json();
  const pins = readdirSync('assets/map-pins').filter((file) => !file.includes('@'));
  expect(Object.keys(sprite)).toEqual(expect.arrayContaining(pins.map((file) => file.replace('.png', ''))));
});

test('tiles hold every part, and places off the map have none', async () => {
  // Latin-1 turns each byte into one character, so part names inside the binary tile can be found
  // as text.
  const tile = (await getBytes('/map/tiles/4/3/6.pbf')).toString('latin1');
  for (const part of [...SWITCHED, 'land', 'interstates', 'towns']) expect(tile).toContain(part);
  const picture = await getBytes('/map/relief/4/3/6.png');
  // A PNG starts with one non-text byte, then these three letters.
  expect(picture.subarray(1, 4).toString()).toBe('PNG');
  // Zoom 4 has columns 0 to 15, so 16 is the first beyond the edge.
  expect((await get('/map/tiles/4/16/6.pbf')).status).toBe(404);
  expect((await get('/map/tiles/4/x/6.pbf')).status).toBe(404);
}, 60_000);
