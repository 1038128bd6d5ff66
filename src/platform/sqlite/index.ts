import { runJob } from '../databaseWorker/runJob';
import type { Sqlite } from './types';

export const sqlite: Sqlite = {
  async open(directory, name) {
    const id = await runJob('open', `${directory}/${name}`);
    return {
      query: (statement, parameters) => runJob('query', id, statement, parameters),
      close: () => runJob('close', id),
    };
  },
};

export type { SqlConnection, SqlRow, SqlValue } from './types';
