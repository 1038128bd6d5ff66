/** Release bundles into dist/<platform>: `npm run build`, or `npm run build web` for one. */
import { spawnSync } from 'node:child_process';

const chosen = process.argv.slice(2);
const platforms = chosen.length ? chosen : ['web', 'android', 'ios'];

for (const platform of platforms) {
  const { status } = spawnSync(
    'npx',
    ['expo', 'export', '-p', platform, '--output-dir', `dist/${platform}`],
    {
      stdio: 'inherit',
      env: { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
    },
  );
  if (status !== 0) process.exit(status ?? 1);
}
