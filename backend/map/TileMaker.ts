import { type ChildProcess, fork } from 'node:child_process';
import { join } from 'node:path';
import type { TileAddress } from './tileAddress';

export interface TileRequest {
  id: number;
  kind: 'tiles' | 'relief' | 'imagery';
  address: TileAddress;
}

interface Answer {
  id: number;
  tile?: Uint8Array;
  error?: Error;
}

/** Has the tiles made in a process of its own, which starts with the first of them. */
export class TileMaker {
  private worker: ChildProcess | undefined;
  private readonly waiting = new Map<
    number,
    { resolve(tile: Uint8Array): void; reject(error: Error): void }
  >();
  private lastId = 0;
  private isClosed = false;

  getTile(kind: TileRequest['kind'], address: TileAddress): Promise<Uint8Array> {
    this.worker ??= this.start();
    this.lastId += 1;
    const id = this.lastId;
    this.worker.send({ id, kind, address } satisfies TileRequest);
    return new Promise((resolve, reject) => this.waiting.set(id, { resolve, reject }));
  }

  close() {
    this.isClosed = true;
    this.worker?.kill();
  }

  private start(): ChildProcess {
    const worker = fork(join(__dirname, 'tileWorker.ts'), {
      execArgv: ['--import', 'tsx'],
      serialization: 'advanced',
    });
    worker.on('message', ({ id, tile, error }: Answer) => {
      const request = this.waiting.get(id);
      this.waiting.delete(id);
      if (tile) request?.resolve(tile);
      else request?.reject(error ?? new Error('No tile'));
    });
    worker.on('exit', () => {
      // Nobody waits for tiles any more when the server is closing.
      if (this.isClosed) return;
      for (const { reject } of this.waiting.values()) reject(new Error('The map worker has ended'));
      this.waiting.clear();
      this.worker = undefined;
    });
    return worker;
  }
}
