import { type Resolver, resolver } from '@/utils/resolver';
import type { FrontTab } from './types';

const NAME = 'quarvel.savedData';

/** A tab that the browser has put to sleep does not let go. */
const PATIENCE_MS = 3000;
const OUT_OF_PATIENCE = 'out of patience';

/** Resolved while this tab is the owner, as it is where browsers have no locks. */
let ownership = resolver();
ownership.resolve();

const unfinished = new Set<Promise<unknown>>();

export const frontTab: FrontTab = {
  isOwner: () => ownership.getStatus() === 'resolved',
  whenOwner: () => ownership,
  finishFirst(work) {
    unfinished.add(work);
    const forget = () => unfinished.delete(work);
    work.then(forget, forget);
    return work;
  },
  start({ read, write }) {
    const { locks } = navigator;
    if (!locks) return void read();
    const channel = new BroadcastChannel(NAME);
    ownership = resolver();
    /** Present from the question for the lock until what is saved has been read. */
    let asked: Resolver<void> | undefined;
    /** Whether another tab has asked since this one got the lock. */
    let isWanted = false;
    /** Present while this tab has the lock, which it gives back by resolving it. */
    let lockEnd: Resolver<void> | undefined;

    async function own(end: Resolver<void>) {
      lockEnd = end;
      isWanted = false;
      const { pending = [] } = await locks.query();
      await read();
      // Another tab may have lost its patience.
      if (lockEnd !== end) return;
      asked = undefined;
      if (isWanted || pending.some(({ name }) => name === NAME)) return write();
      ownership.resolve();
      await end;
    }

    function lose(end: Resolver<void>) {
      if (lockEnd !== end) return;
      lockEnd = undefined;
      if (frontTab.isOwner()) ownership = resolver();
    }

    /** Lasts for as long as this tab has the lock. */
    async function request(options: LockOptions): Promise<void> {
      const end = resolver();
      asked = end;
      const stop = () => {
        lose(end);
        if (asked === end) asked = undefined;
      };
      try {
        const wasFree = await locks.request(NAME, options, async (lock) => {
          // What is saved shows at once, also while another tab has the lock.
          await (lock ? own(end) : read());
          return Boolean(lock);
        });
        stop();
        if (!wasFree) take();
      } catch (error) {
        stop();
        if (error === OUT_OF_PATIENCE) return request({ steal: true });
        if ((error as Error).name !== 'AbortError') {
          // A browser that allows no storage has no locks either.
          ownership.resolve();
          return read();
        }
        // Taken away while this tab was asleep.
        if (document.hasFocus()) take();
      }
    }

    function take() {
      if (asked || frontTab.isOwner() || document.hidden) return;
      const patience = new AbortController();
      setTimeout(() => patience.abort(OUT_OF_PATIENCE), PATIENCE_MS);
      void request({ signal: patience.signal });
      channel.postMessage('let go');
    }

    /** Asleep, or kept for the way back, a page can neither answer nor hear that the lock was taken from it. */
    function letGo() {
      const end = lockEnd;
      if (!end) return;
      lose(end);
      end.resolve();
    }

    channel.onmessage = async () => {
      isWanted = true;
      const end = lockEnd;
      if (!end || !frontTab.isOwner()) return;
      // Still the owner: a write whose token is refused now needs a new one, which the other tab has to get as well.
      while (unfinished.size > 0) await Promise.allSettled(unfinished);
      // The other tab may have lost its patience, or asked twice.
      if (lockEnd !== end || !frontTab.isOwner()) return;
      ownership = resolver();
      await write();
      end.resolve();
    };
    // Two windows can be seen at once: the one that is used counts.
    for (const event of ['pointerdown', 'keydown']) window.addEventListener(event, take, true);
    window.addEventListener('focus', take);
    document.addEventListener('visibilitychange', take);
    document.addEventListener('freeze', letGo);
    document.addEventListener('resume', take);
    window.addEventListener('pagehide', ({ persisted }) => persisted && letGo());
    window.addEventListener('pageshow', take);

    void request({ ifAvailable: true });
  },
};

export type { FrontTab } from './types';
