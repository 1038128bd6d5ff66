export type SqlValue = string | number | null;
export type SqlRow = Record<string, SqlValue>;

export interface SqlConnection {
  /** The rows of one statement, whose "?" take the parameters in order. */
  query(statement: string, parameters: SqlValue[]): Promise<SqlRow[]>;
  close(): Promise<void>;
}

export interface Sqlite {
  /** Fails when there is no such file. A file that holds no database fails with the first query. */
  open(directory: string, name: string): Promise<SqlConnection>;
}
