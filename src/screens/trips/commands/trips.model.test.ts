/** @jest-environment node */
import { createTestStore, setReachable, type TestStore } from '@/actions/testing/createTestStore';
import { flush } from '@/actions/testing/FakeApi';
import { makeSession, TestServer } from '@/actions/testing/TestServer';
import { selectIsOffline } from '@/store/network/networkSelectors';
import { setSession } from '@/store/session/sessionSlice';
import type { AppThunk, RootState } from '@/store/types';
import { createRandom, type Random } from '../../../../backend/random';
import { makePlace } from '../testing/connectBackend';
import { saveTrip } from './saveTrip';
import { takeBack } from './undo';

// Roads are none of this test's business.
jest.mock('../../../../backend/routing/findRoute', () => ({ findRoute: () => undefined }));

const server = new TestServer();

interface Attempt {
  name: string;
  state: 'open' | 'done' | 'failed';
}

/** Two campers who plan trips by turns on one phone, and what they have been told. */
class Campers {
  readonly log: string[] = [];
  private readonly attempts: Attempt[] = [];
  private readonly users: string[];
  private store: TestStore = createTestStore({});
  private serial = 0;

  constructor(
    private readonly name: string,
    private readonly random: Random,
  ) {
    this.users = ['ann', 'bob'].map((user) => server.addUser(`${user}@${name}.test`));
    setReachable(this.store, true);
    this.signIn(this.users[0]);
  }

  private signIn(userId: string) {
    this.log.push(`${userId} signs in`);
    this.store.dispatch(setSession(makeSession(userId)));
    void this.store.dispatch(takeBack());
  }

  private attempt(name: string, command: AppThunk<Promise<unknown>>) {
    const attempt: Attempt = { name, state: 'open' };
    this.log.push(name);
    this.attempts.push(attempt);
    const end = (state: Attempt['state']) => () => {
      // Cut off meanwhile: nobody has heard this.
      if (attempt.state !== 'open') return;
      attempt.state = state;
      this.log.push(`  ${name}: ${state}`);
    };
    this.store.dispatch(command).then(end('done'), end('failed'));
  }

  private build() {
    this.serial += 1;
    const name = `Trip ${this.name}-${this.serial}`;
    const [start, destination, ...waypoints] = [makePlace(), makePlace(), makePlace()];
    const trip = { name, type: 'trips', roundTrip: false } as never;
    this.attempt(name, saveTrip({ trip, waypoint: { start, destination }, waypoints }));
  }

  private connect(isReachable: boolean) {
    this.log.push(isReachable ? 'online' : 'offline');
    setReachable(this.store, isReachable);
    if (isReachable) void this.store.dispatch(takeBack());
    else server.loseAll();
  }

  private async restart() {
    await flush();
    this.log.push('restart');
    const { tripUndo, session, network } = JSON.parse(JSON.stringify(this.store.getState()));
    for (const attempt of this.attempts) if (attempt.state === 'open') attempt.state = 'failed';
    setReachable(this.store, false);
    for (; server.exchanges.length > 0; await flush()) server.loseAll();
    this.store = createTestStore({ tripUndo, session, network } as Partial<RootState>);
    void this.store.dispatch(takeBack());
  }

  async step() {
    const chance = this.random.next();
    if (chance < 0.1 || (chance < 0.5 && server.exchanges.length === 0)) this.build();
    else if (chance < 0.12) this.connect(false);
    else if (chance < 0.18 || selectIsOffline(this.store.getState())) this.connect(true);
    else if (chance < 0.2) await this.restart();
    else if (chance < 0.22) this.signIn(this.random.pick(this.users));
    else this.log.push(`    ${await server.moveOn(this.random)}`);
    if (this.random.chance(0.7)) await flush();
  }

  async finish() {
    for (const userId of [...this.users, ...this.users]) {
      this.connect(true);
      this.signIn(userId);
      await server.answerAll();
    }
  }

  getFaults(): string[] {
    const expected = this.attempts.filter(({ state }) => state === 'done').map(({ name }) => `${name}: 3`);
    const found = server.db.trips.all().map(({ id, name }) => {
      const stops = server.db.waypoints.where(({ tripId }) => tripId === id);
      return `${name}: ${stops.length}`;
    });
    return [
      ...expected.filter((trip) => !found.includes(trip)).map((trip) => `${trip} is lost`),
      ...found.filter((trip) => !expected.includes(trip)).map((trip) => `${trip} was left there`),
      ...(new Set(found).size < found.length ? [`${found} are there twice`] : []),
    ];
  }
}

const RUNS = Number(process.env.TRIP_RUNS ?? 60);
const FIRST_SEED = Number(process.env.TRIP_SEED ?? 1);

test('whatever happens on the way, a trip is on the server whole and once, or not at all', async () => {
  await server.start();
  for (let seed = FIRST_SEED; seed < FIRST_SEED + RUNS; seed++) {
    const random = createRandom(seed);
    for (const { id } of server.db.trips.all()) server.db.trips.delete(id);
    const campers = new Campers(String(seed), random);
    for (let step = 0; step < 80; step++) await campers.step();
    await campers.finish();
    const faults = campers.getFaults();
    if (faults.length > 0) throw new Error(`Seed ${seed}\n${[...campers.log, ...faults].join('\n')}`);
  }
}, 600_000);
