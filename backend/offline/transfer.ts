import { setTimeout as wait } from 'node:timers/promises';

/** What a test can have go wrong with the offline database. */
export interface OfflineSwitches {
  version?: string;
  /** The digest of the link is wrong, the archive is cut off, it holds no database, or the transfer breaks off. */
  broken?: 'checksum' | 'archive' | 'database' | 'transfer';
  /** How long the transfer takes. */
  seconds?: number;
}

const PARTS = 20;

/** Sends an archive as slowly, or as far, as the switches say. */
export async function* transfer(archive: Buffer, { seconds = 0, broken }: OfflineSwitches) {
  const size = Math.ceil(archive.length / PARTS);
  for (let part = 0; part < PARTS; part += 1) {
    if (broken === 'transfer' && part === PARTS / 2) throw new Error('Broken off for a test');
    yield archive.subarray(part * size, (part + 1) * size);
    await wait((seconds * 1000) / PARTS);
  }
}
