import type { KeyValueStorage } from '@/platform/keyValueStorage/types';
import { secureStore } from '@/platform/secureStore';
import type { Session, SessionState } from '../session/types';

const SECURE_KEY = 'sessionTokens';

const isSessionSlice = (key: string) => key.endsWith(':session');

const withoutTokens = (session: Session | null) =>
  session && { ...session, authToken: undefined, refreshToken: undefined };

/** Nothing for a damaged text. */
function parse<T>(text: string | null): T | undefined {
  try {
    return JSON.parse(text ?? 'null') ?? undefined;
  } catch {
    return undefined;
  }
}

/** Keeps the tokens of the saved session out of the plain storage, in the phone's keychain. */
export function withSecureTokens(storage: KeyValueStorage): KeyValueStorage {
  let lastTokens: string | undefined;

  return {
    ...storage,
    async setItem(key, value) {
      if (!isSessionSlice(key)) return storage.setItem(key, value);
      const slice: SessionState = JSON.parse(value);
      // A session that is set is always cached too, so both hold the same tokens.
      const { userId, authToken, refreshToken } = slice.session ?? slice.sessionCache ?? {};
      const tokens = JSON.stringify({ userId, authToken, refreshToken });
      const writeTokens = async () => {
        if (tokens === lastTokens) return;
        await secureStore.setItem(SECURE_KEY, tokens);
        lastTokens = tokens;
      };
      const { session, sessionCache } = slice;
      const plain = { ...slice, session: withoutTokens(session), sessionCache: withoutTokens(sessionCache) };
      // Both at once: when the page is left, a browser drops what has not begun.
      await Promise.all([writeTokens(), storage.setItem(key, JSON.stringify(plain))]);
    },
    async getItem(key) {
      const value = await storage.getItem(key);
      const slice = isSessionSlice(key) && parse<SessionState>(value);
      if (!slice) return value;
      // A keychain that can't be read now fails the whole read: the tokens are still there.
      const text = await secureStore.getItem(SECURE_KEY);
      // Another tab may have written others since.
      lastTokens = text ?? undefined;
      const tokens = parse<Partial<Session>>(text) ?? {};
      // Without its tokens a session is of no use: the user signs in again.
      const complete = (session: Session | null) =>
        session &&
        tokens.authToken &&
        (tokens.userId ?? session.userId) === session.userId && { ...session, ...tokens };
      return JSON.stringify({
        ...slice,
        session: complete(slice.session) || null,
        sessionCache: complete(slice.sessionCache) || null,
      });
    },
  };
}
