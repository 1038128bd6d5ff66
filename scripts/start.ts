/** The development backend and the browser build, side by side; both reload on change. */
import { spawn } from 'node:child_process';
import { networkInterfaces } from 'node:os';
import { setTimeout as wait } from 'node:timers/promises';

const port = process.env.PORT || '8081';
const address = `http://localhost:${port}`;

const options = process.argv.slice(2);

/** Where phones in the same network find this machine. */
function getHost() {
  const addresses = Object.values(networkInterfaces()).flatMap((entries) => entries ?? []);
  const host =
    process.env.BACKEND_HOST ||
    addresses.find(({ family, internal }) => family === 'IPv4' && !internal)?.address;
  if (!host) throw new Error('This machine is in no network');
  return host;
}

const phoneHost = options.includes('--phone') && getHost();
const phoneSettings = phoneHost && { BACKEND_HOST: phoneHost, HOST: '0.0.0.0' };
const phoneHelp = phoneHost
  ? `
Phones find the backend at http://${phoneHost}:4600
Install the app on one: npx expo run:android --device, or run:ios --device`
  : '';

// Not through npx: stopped, it would leave them running.
const run = (cli: string, args: string[], output: 'inherit' | 'pipe') =>
  spawn(process.execPath, [require.resolve(cli), ...args], {
    stdio: ['ignore', output, output],
    env: { ...process.env, EXPO_NO_TELEMETRY: '1', PORT: '', ...phoneSettings },
  });

const backend = run(
  'tsx/cli',
  ['watch', '--clear-screen=false', 'backend/main.ts', ...options.filter((option) => option !== '--phone')],
  'inherit',
);
const bundler = run('expo/bin/cli', ['start', '--web', '--port', port], 'pipe');

/** What the bundler says before the app is ready; shown when it fails. */
let startUpLog = '';
let isReady = false;
const hear = (chunk: Buffer) => {
  const text = chunk.toString();
  if (!isReady) startUpLog += text;
  else if (!/^Web Bundled .*\n?$/.test(text)) process.stdout.write(text);
};
bundler.stdout?.on('data', hear);
bundler.stderr?.on('data', hear);

const stop = () => {
  backend.kill();
  bundler.kill();
};
process.on('SIGINT', stop);
process.on('SIGTERM', stop);
backend.on('exit', stop);
bundler.on('exit', (code) => {
  if (code && !isReady) process.stdout.write(startUpLog);
  process.exitCode = code ?? 0;
  stop();
});

/** Has the app and its first screen bundled before anybody opens it. */
async function bundle(): Promise<Response> {
  while (bundler.exitCode === null) {
    const page = await fetch(address).catch(() => undefined);
    const script = /<script src="([^"]*\.bundle[^"]*)"/.exec((await page?.text()) ?? '')?.[1];
    if (script) {
      const app = await fetch(new URL(script.replaceAll('&amp;', '&'), address));
      const screen = /"([^"]*\/SearchScreen\.bundle[^"]*)"/.exec(await app.text())?.[1];
      return screen ? fetch(new URL(screen, address)) : app;
    }
    await wait(300);
  }
  throw new Error('The bundler has ended');
}

console.log('Bundling the app …');
bundle().then(
  ({ ok }) => {
    isReady = true;
    if (!ok) process.stdout.write(startUpLog);
    console.log(`
The Quarvel is ready at ${address}${phoneHelp}

Test accounts, all with the password "campfire":
  new@quarvel.test      has not chosen a camper type yet
  camper@quarvel.test   has reviews and lists
  member@quarvel.test   may use the app offline, has a trip and an alert
`);
  },
  () => undefined,
);
