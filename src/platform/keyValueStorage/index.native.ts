import AsyncStorage from '@react-native-async-storage/async-storage';
import { isAndroid } from '@/utils/platform';
import { files } from '../files';
import { persistDirectory } from '../files/persistDirectory';
import type { KeyValueStorage } from './types';

const pathOf = (key: string) => `${persistDirectory}/${encodeURIComponent(key)}`;

/** Android's key-value storage is a database with a limit per row, which the saved store outgrows. */
const fileStorage: KeyValueStorage = {
  getItem: async (key) => (await files.readText(pathOf(key))) ?? null,
  async setItem(key, value) {
    if (!(await files.exists(persistDirectory))) await files.makeDirectory(persistDirectory);
    await files.writeText(pathOf(key), value);
  },
  async removeItem(key) {
    if (await files.exists(pathOf(key))) await files.remove(pathOf(key));
  },
};

export const keyValueStorage: KeyValueStorage = isAndroid ? fileStorage : AsyncStorage;

export type { KeyValueStorage } from './types';
