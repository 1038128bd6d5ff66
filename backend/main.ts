import { parseArgs } from 'node:util';
import { createServer } from './server';

const { values } = parseArgs({
  options: { web: { type: 'string' }, places: { type: 'string', default: '20000' } },
});

async function main() {
  const app = await createServer({ webRoot: values.web, places: Number(values.places) });
  const address = await app.listen({
    port: Number(process.env.PORT || 4600),
    host: process.env.HOST || '127.0.0.1',
  });
  console.log(`Development backend at ${address} (API: ${address}/api)`);
}

main().catch((error: unknown) => {
  console.error(error);
  process.exitCode = 1;
});
