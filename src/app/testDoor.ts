import { NavigationService } from '@/navigation/NavigationService';
import { files } from '@/platform/files';
import { persistor, store } from '@/store/store';

const door = {
  store,
  persistor,
  files,
  navigation: NavigationService,
  write: () => import('@/actions/write'),
  session: () => import('@/actions/session/login'),
  signOut: () => import('@/actions/session/logout'),
  offlineQueries: async () => (await import('@/offline/query/offlineQueries')).offlineQueries,
  database: async () => (await import('@/offline/Database')).Database,
};

export type TestDoor = typeof door;

/** Lets browser tests do in one step what takes many taps. */
export function openTestDoor() {
  (globalThis as { quarvel?: TestDoor }).quarvel = door;
}
