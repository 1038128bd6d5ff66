import { keyValueStorage } from '@/platform/keyValueStorage';
import type { SessionState } from '../session/types';
import type { Dictionary } from './changes';
import { persistConfig } from './persistConfig';
import { parseTokens, withTokens } from './sessionTokens';

const { key, slices } = persistConfig;

/** Where a browser had the tokens of the session. */
const TOKENS_KEY = 'quarvel.secure.sessionTokens';

async function readSlice(name: string): Promise<[string, unknown]> {
  const text = await keyValueStorage.getItem(`${key}:${name}`);
  try {
    return [name, JSON.parse(text ?? 'null') ?? undefined];
  } catch {
    // Damaged: it starts from its defaults.
    return [name, undefined];
  }
}

/** Earlier versions kept each slice under a key of its own. */
export async function readEarlierSlices(): Promise<Dictionary> {
  const saved: Dictionary = Object.fromEntries(await Promise.all(slices.map(readSlice)));
  const tokens = globalThis.localStorage?.getItem(TOKENS_KEY);
  if (tokens && saved.session) saved.session = withTokens(saved.session as SessionState, parseTokens(tokens));
  return saved;
}

export async function removeEarlierSlices() {
  globalThis.localStorage?.removeItem(TOKENS_KEY);
  await Promise.all(slices.map((name) => keyValueStorage.removeItem(`${key}:${name}`)));
}
