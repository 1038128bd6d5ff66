// Frames that the map drops while it moves, with 20,000 pins loaded and with 100, in turns in one run.
import { spawnSync } from 'node:child_process';
import { parseProjectEnv } from '@expo/env';
import type { Page } from 'playwright-core';
import { APP_URL, openApp } from '../e2e/browser';

const ROUNDS = 7;
const COUNTS = [100, 20_000] as const;
const PAGE_BUILD = 'dist/map';

const median = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)];

function buildMapPage() {
  const settings = parseProjectEnv('.', { mode: 'production', silent: true }).env;
  const { status } = spawnSync(
    'npx',
    ['expo', 'export', '-p', 'web', '--output-dir', `../../${PAGE_BUILD}`],
    {
      cwd: 'bench/map',
      stdio: ['ignore', 'ignore', 'inherit'],
      env: { ...settings, ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
    },
  );
  if (status !== 0) throw new Error('The map page could not be built.');
}

/** Moves the map across the clusters of the whole west and the single pins of a valley; share of frames dropped. */
const moveMap = (page: Page) =>
  page.evaluate(async () => {
    const { camera } = (globalThis as unknown as { mapReferences: { camera: { current: MovableCamera } } })
      .mapReferences;
    interface MovableCamera {
      setCamera(stop: { centerCoordinate: number[]; zoomLevel: number; animationDuration: number }): void;
    }
    const stops = [
      { centerCoordinate: [-112, 40], zoomLevel: 5.5 },
      { centerCoordinate: [-106, 39], zoomLevel: 5.5 },
      { centerCoordinate: [-106, 39], zoomLevel: 8 },
      { centerCoordinate: [-105, 40], zoomLevel: 8 },
    ];
    const FRAME_MS = 1000 / 60;
    const MOVE_MS = 1000;
    let [frames, due] = [0, 0];
    for (const stop of stops) {
      camera.current.setCamera({ ...stop, animationDuration: MOVE_MS });
      const start = performance.now();
      let now = start;
      while (now - start < MOVE_MS) {
        await new Promise(requestAnimationFrame);
        now = performance.now();
        frames += 1;
      }
      due += (now - start) / FRAME_MS;
    }
    return Math.max(0, 1 - frames / due);
  });

export async function benchMapFrames() {
  buildMapPage();
  const app = await openApp({ webRoot: PAGE_BUILD });
  try {
    const pages: Page[] = [];
    for (const count of COUNTS) {
      // A small page: without a graphics card the pixels would cost more than the pins.
      const page = await app.newPage({ viewport: { width: 320, height: 480 }, deviceScaleFactor: 1 });
      await page.goto(`${APP_URL}/?pins=${count}`);
      await page.waitForFunction('globalThis.mapIsLoaded', undefined, { timeout: 120_000 });
      // The first rounds fetch the tiles.
      for (let round = 0; round < 2; round++) await moveMap(page);
      pages.push(page);
    }
    const dropped: number[][] = [[], []];
    for (let round = 0; round < ROUNDS; round++) {
      for (const [index, page] of pages.entries()) {
        await page.bringToFront();
        dropped[index].push(await moveMap(page));
      }
    }
    const [few, many] = dropped.map(median);
    const ordered = [...dropped[0]].sort((a, b) => a - b);
    // Without the slowest and the fastest round.
    const noise = ordered[ROUNDS - 2] - ordered[1];
    const percent = (share: number) => `${(share * 100).toFixed(1)} %`;
    console.log(
      `map in motion: ${percent(many)} of the frames dropped with ${COUNTS[1]} pins, ${percent(few)} with ${COUNTS[0]} (noise ${percent(noise)})`,
    );
    return many <= few + Math.max(noise, 0.02);
  } finally {
    await app.close();
  }
}
