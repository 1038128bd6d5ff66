import type { Resource } from './types';

/** The records of one type by id, in the order they were added. */
export class Table<T extends Resource> extends Map<string, T> {
  put(row: T): T {
    this.set(row.id, row);
    return row;
  }

  all(): T[] {
    return [...this.values()];
  }

  where(test: (row: T) => boolean): T[] {
    return this.all().filter(test);
  }

  deleteWhere(test: (row: T) => boolean): void {
    for (const row of this.where(test)) this.delete(row.id);
  }
}
