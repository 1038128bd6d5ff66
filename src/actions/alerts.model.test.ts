/** @jest-environment node */
import { setSession } from '@/store/session/sessionSlice';
import { createRandom } from '../../backend/random';
import { createScanOnce, type UnansweredScan } from './alerts';
import { createTestStore, setReachable } from './testing/createTestStore';
import { flush } from './testing/FakeApi';
import { makeSession, TestServer } from './testing/TestServer';

const RUNS = Number(process.env.ALERT_RUNS ?? 100);
const FIRST_SEED = Number(process.env.ALERT_SEED ?? 1);

test('an alert is made once however many answers got lost, and is as it was confirmed', async () => {
  const server = new TestServer();
  await server.start();
  const campgrounds = server.db.places.all().filter(({ type }) => type === 'campgrounds');
  const places = { data: [{ id: campgrounds[0].id, type: 'campgrounds' }] };
  for (let seed = FIRST_SEED; seed < FIRST_SEED + RUNS; seed++) {
    const random = createRandom(seed);
    const user = server.addUser(`${seed}@camp.test`);
    const store = createTestStore({});
    setReachable(store, true);
    store.dispatch(setSession(makeSession(user)));

    const log: string[] = [];
    let unanswered: UnansweredScan | undefined;
    let startDate = '';
    for (let isCreated = false; !isCreated; ) {
      // The server couldn't tell one that comes even later from another alert.
      await server.receiveAllLate();
      // The camper may choose another day before the next try.
      if (!startDate || random.chance(0.4)) startDate = `2027-07-${random.int(10, 28)}`;
      const attributes = { startDate, minimumNights: 2, phone: '5550100' };
      const request = { attributes, relationships: { campgrounds: places } };
      let isAnswered = false;
      const sending = store.dispatch(createScanOnce(request, 'plan', unanswered)).then((result) => {
        ({ isCreated, unanswered } = result);
        isAnswered = true;
      });
      for (await flush(); !isAnswered; await flush()) log.push(await server.moveOn(random, 3));
      await sending;
      log.push(`${startDate}: ${isCreated}`);
    }
    const made = server.db.scans.where(({ userId }) => userId === user).map((scan) => scan.startDate);
    expect({ seed, log, made }).toEqual({ seed, log, made: [startDate] });
  }
}, 600_000);
