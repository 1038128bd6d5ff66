/** The development backend and the browser build, side by side; both reload on change. */
import { spawn } from 'node:child_process';

const commands = [
  ['tsx', 'watch', '--clear-screen=false', 'backend/main.ts'],
  ['expo', 'start', '--web', '--port', process.env.PORT ?? '8081'],
];

const children = commands.map(([command, ...args]) =>
  spawn('npx', [command, ...args], {
    stdio: command === 'expo' ? 'inherit' : ['ignore', 'inherit', 'inherit'],
    env: { ...process.env, EXPO_NO_TELEMETRY: '1', PORT: undefined },
  }),
);

const stop = () => {
  for (const child of children) child.kill();
};
for (const child of children) child.on('exit', stop);
process.on('SIGINT', stop);
process.on('SIGTERM', stop);
