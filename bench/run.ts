/** Ratios, each measured side by side in this one run. Exits with 1 when one is above its limit. */
import { spawnSync } from 'node:child_process';
import { benchMapFrames } from './mapFrames';
import { benchOffline } from './offline';
import { benchPlacePage } from './placePage';
import { benchStartUp } from './startUp';

const scripts = ['models', 'pins', 'savedData'];

async function run() {
  const results = scripts.map(
    (name) => spawnSync('npx', ['tsx', `bench/${name}.ts`], { stdio: 'inherit' }).status === 0,
  );
  await benchStartUp();
  results.push(await benchMapFrames(), await benchPlacePage(), await benchOffline());
  if (results.includes(false)) process.exitCode = 1;
}

run();
