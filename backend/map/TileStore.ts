import { mkdir, readFile, rename, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { hashSources } from '../hashSources';
import { TileMaker, type TileRequest } from './TileMaker';
import type { TileAddress } from './tileAddress';

const CACHE = join(__dirname, '../../node_modules/.cache/quarvel-map');

/** The map's tiles. What was made once is kept for the next start. */
export class TileStore {
  // Side by side: the ground's pictures take long, and roads and names should not wait for them.
  private readonly makers = { vector: new TileMaker(), terrain: new TileMaker() };
  private version: Promise<string> | undefined;

  async getTile(kind: TileRequest['kind'], address: TileAddress): Promise<Uint8Array> {
    // Tiles always look the same, as long as the code that makes them does.
    this.version ??= hashSources(__dirname);
    const file = join(CACHE, await this.version, kind, address.join('-'));
    const known = await readFile(file).catch(() => undefined);
    if (known) return known;
    const maker = kind === 'tiles' ? this.makers.vector : this.makers.terrain;
    const tile = await maker.getTile(kind, address);
    await this.keep(file, tile).catch(() => undefined);
    return tile;
  }

  close() {
    for (const maker of Object.values(this.makers)) maker.close();
  }

  private async keep(file: string, tile: Uint8Array) {
    await mkdir(dirname(file), { recursive: true });
    // Another server may read the file while it is written.
    const draft = `${file}.${process.pid}`;
    await writeFile(draft, tile);
    await rename(draft, file);
  }
}
