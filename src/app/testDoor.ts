import { files } from '@/platform/files';
import { persistor, store } from '@/store/store';
import { buildSettings } from '@/utils/buildSettings';

const door = {
  store,
  persistor,
  files,
  write: () => import('@/actions/write'),
  session: () => import('@/actions/session/login'),
};

export type TestDoor = typeof door;

/** Lets browser tests do in one step what takes many taps. Not there in production. */
export function openTestDoor() {
  if (buildSettings.ENV !== 'prod') (globalThis as { quarvel?: TestDoor }).quarvel = door;
}
