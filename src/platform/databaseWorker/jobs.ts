import { unzipSync } from 'fflate';
import type { Database } from 'sql.js';
import initSqlJs from 'sql.js/dist/sql-wasm-inline.js';
import { makeDirectory, readContent, writeContent } from '../files/contents';
import type { SqlRow, SqlValue } from '../sqlite/types';

const databases = new Map<number, Database>();
let lastId = 0;

function databaseOf(id: number): Database {
  const database = databases.get(id);
  if (!database) throw new Error('The database is closed');
  return database;
}

async function writeAll(directoryPath: string, contents: Record<string, Uint8Array>) {
  await makeDirectory(directoryPath);
  for (const [name, content] of Object.entries(contents)) {
    const bytes = content.buffer as ArrayBuffer;
    await writeContent(`${directoryPath}/${name}`, { bytes, mimeType: '' });
  }
}

/** What would hold up the page. */
export const jobs = {
  async unzip(archivePath: string, directoryPath: string): Promise<void> {
    const { bytes } = await readContent(archivePath);
    await writeAll(directoryPath, unzipSync(new Uint8Array(bytes)));
  },
  async open(path: string): Promise<number> {
    const [SQL, { bytes }] = await Promise.all([initSqlJs(), readContent(path)]);
    lastId += 1;
    databases.set(lastId, new SQL.Database(new Uint8Array(bytes)));
    return lastId;
  },
  async query(id: number, sql: string, parameters: SqlValue[]): Promise<SqlRow[]> {
    const statement = databaseOf(id).prepare(sql);
    try {
      statement.bind(parameters);
      const rows: SqlRow[] = [];
      while (statement.step()) rows.push(statement.getAsObject() as SqlRow);
      return rows;
    } finally {
      statement.free();
    }
  },
  async close(id: number): Promise<void> {
    databaseOf(id).close();
    databases.delete(id);
  },
};

export type Jobs = typeof jobs;
