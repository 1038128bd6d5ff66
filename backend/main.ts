import { parseArgs } from 'node:util';
import { describeShows, isShowName } from './data/remoteShows';
import { createServer } from './server';

const { values } = parseArgs({
  options: {
    web: { type: 'string' },
    places: { type: 'string', default: '20000' },
    show: { type: 'string', default: '' },
  },
});
const shows = values.show.split(',').filter(Boolean);

async function main() {
  if (!shows.every(isShowName)) {
    console.error(`--show takes one or more of these, with commas between them:\n${describeShows()}`);
    process.exit(1);
  }
  const app = await createServer({ webRoot: values.web, places: Number(values.places), shows });
  const address = await app.listen({
    port: Number(process.env.PORT || 4600),
    host: process.env.HOST || '127.0.0.1',
  });
  // The map's ground takes seconds to make the first time: it is ready by the time that the app is bundled.
  for (const tile of ['tiles/7/21/46.pbf', 'relief/9/83/185.png'])
    fetch(`${address}/map/${tile}`).catch(() => undefined);
  console.log(`Development backend at ${address}`);
}

main().catch((error: unknown) => {
  console.error(error);
  process.exitCode = 1;
});
