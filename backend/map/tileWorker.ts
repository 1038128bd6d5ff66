// Cuts and paints tiles beside the server, which goes on answering meanwhile.

import type { TileRequest } from './TileMaker';
import { terrainTile } from './terrainTile';
import { vectorTile } from './vectorTiles';

process.on('message', async ({ id, kind, address }: TileRequest) => {
  try {
    const tile = kind === 'tiles' ? vectorTile(address) : await terrainTile(kind, address);
    process.send?.({ id, tile });
  } catch (error) {
    process.send?.({ id, error });
  }
});
