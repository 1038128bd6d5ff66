import { type SqlConnection, type SqlRow, type SqlValue, sqlite } from '@/platform/sqlite';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { DB_NAME, DOWNLOAD_DIR } from '@/services/paths';
import { QuarvelError } from '@/utils/errors';
import { settleReplacement } from './settleReplacement';

export interface DatabaseVersion {
  /** major.minor.build */
  version: string;
  /** Milliseconds since the epoch. */
  createdAt: number;
}

const report = (name: string, error: unknown) => AnalyticsService.exception(name, error, {}, 'debug');

async function closeQuietly(connection: SqlConnection) {
  try {
    await connection.close();
  } catch (error) {
    report('db_close_error', error);
  }
}

/** The offline campground database. Failures are reported and answered with nothing. */
export class DatabaseClass {
  private connection?: SqlConnection;
  private opening?: Promise<SqlConnection | undefined>;
  /** Once in a run, before the first look at the file. */
  private settling?: Promise<void>;
  /** Rises with each closing: a connection that was asked for before belongs to a file that may be gone. */
  private turn = 0;

  open(): Promise<SqlConnection | undefined> {
    const opening = this.connect().finally(() => {
      if (this.opening === opening) this.opening = undefined;
    });
    this.opening = opening;
    return opening;
  }

  async getDatabase(): Promise<SqlConnection | undefined> {
    return this.connection ?? this.opening ?? this.open();
  }

  /** Runs one statement. Whatever comes from a user, a server or the store goes into `parameters`. */
  async exec<Result = SqlRow>(
    statement: string,
    rowMapper: (row: SqlRow) => Result = (row) => row as Result,
    parameters: SqlValue[] = [],
  ): Promise<Result[]> {
    try {
      const connection = await this.getDatabase();
      if (!connection) throw new QuarvelError('Database not present');
      const rows = await connection.query(statement, parameters);
      return rows.map((row) => rowMapper(row));
    } catch (error) {
      report('db_exec_error', error);
      return [];
    }
  }

  async version(): Promise<DatabaseVersion | undefined> {
    const [row] = await this.exec('SELECT major, minor, build, created_at FROM version');
    if (!row) return undefined;
    return {
      version: [row.major, row.minor, row.build].join('.'),
      createdAt: new Date(row.created_at ?? Number.NaN).getTime(),
    };
  }

  async close(): Promise<void> {
    const { connection } = this;
    this.connection = undefined;
    this.opening = undefined;
    this.turn += 1;
    if (connection) await closeQuietly(connection);
  }

  private async connect(): Promise<SqlConnection | undefined> {
    const closing = this.close();
    const { turn } = this;
    await closing;
    this.settling ??= settleReplacement();
    await this.settling;
    try {
      const connection = await sqlite.open(DOWNLOAD_DIR, DB_NAME);
      if (turn === this.turn) {
        this.connection = connection;
        return connection;
      }
      await closeQuietly(connection);
      return this.connection ?? this.opening;
    } catch (error) {
      report('db_open_error', error);
    }
  }
}

export const Database = new DatabaseClass();
