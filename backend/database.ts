import { recountAll } from './counters';
import { seed } from './data/seed';
import { Table } from './table';
import type {
  AnyResource,
  List,
  ListItem,
  MediaItem,
  Place,
  Review,
  Scan,
  Trip,
  User,
  Waypoint,
} from './types';

export interface SeedOptions {
  /** How many places to make; beyond the first 400 they are pins and search rows without reviews. */
  places: number;
  /** Sample dates are counted back from this moment. */
  now: Date;
}

/** The whole state of the backend. `reset` brings back the sample data. */
export class Database {
  users = new Table<User>();
  places = new Table<Place>();
  reviews = new Table<Review>();
  media = new Table<MediaItem>();
  lists = new Table<List>();
  listItems = new Table<ListItem>();
  trips = new Table<Trip>();
  waypoints = new Table<Waypoint>();
  scans = new Table<Scan>();
  /** Everything that needs no more than its attributes, by type. */
  others = new Map<string, Table<AnyResource>>();
  /** Access tokens issued before this moment (milliseconds) no longer count. */
  accessTokensValidFrom = 0;
  private lastId = 0;

  constructor(private readonly options: SeedOptions) {
    this.reset();
  }

  /** One sequence for all types: a photo and a video, or two kinds of place, never share an id. */
  nextId(): string {
    this.lastId += 1;
    return String(this.lastId);
  }

  other(type: string): Table<AnyResource> {
    const table = this.others.get(type) ?? new Table<AnyResource>();
    this.others.set(type, table);
    return table;
  }

  reset(): void {
    for (const table of [
      this.users,
      this.places,
      this.reviews,
      this.media,
      this.lists,
      this.listItems,
      this.trips,
      this.waypoints,
      this.scans,
      // Routes hold on to these tables, so they are emptied, not dropped.
      ...this.others.values(),
    ]) {
      table.clear();
    }
    this.lastId = 0;
    this.accessTokensValidFrom = 0;
    seed(this, this.options);
    recountAll(this);
  }
}
