import type { Feature, MultiPolygon } from 'geojson';
import { areaWhere, BOX } from './areas';
import { detailedNoise } from './fields';
import { towns } from './towns';

/** Around towns, the more the larger; `reach` and `seed` tell one carrier from the other. */
export function buildCoverage(reach: number, seed: number): Feature<MultiPolygon> {
  const signal = new Float32Array(BOX.columns * BOX.rows);
  for (const { at, population } of towns) {
    const radius = (0.1 + 0.13 * Math.log10(population / 700)) * reach;
    const [x, y] = [(at[0] - BOX.west) / BOX.step, (at[1] - BOX.south) / BOX.step];
    const cells = Math.ceil(radius / BOX.step);
    for (let row = Math.max(0, Math.round(y) - cells); row <= Math.min(BOX.rows - 1, y + cells); row += 1) {
      for (
        let column = Math.max(0, Math.round(x) - cells);
        column <= Math.min(BOX.columns - 1, x + cells);
        column += 1
      ) {
        const far = Math.hypot((column - x) * 0.78, row - y) * BOX.step;
        const place = row * BOX.columns + column;
        signal[place] = (signal[place] as number) + Math.max(0, 1 - far / radius);
      }
    }
  }
  return areaWhere((lon, lat) => {
    const column = Math.round((lon - BOX.west) / BOX.step);
    const row = Math.round((lat - BOX.south) / BOX.step);
    const strength = signal[row * BOX.columns + column] as number;
    return strength && Math.min(1.2, strength * 1.6) * (0.5 + detailedNoise(lon * 3 + seed, lat * 3, 3));
  });
}
