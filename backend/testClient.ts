import type { Values } from './types';

export interface Answer {
  status: number;
  headers: Headers;
  // biome-ignore lint/suspicious/noExplicitAny: tests read answers of every form
  body: any;
}

type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

export interface Client {
  (method: Method, path: string, body?: unknown, headers?: Record<string, string>): Promise<Answer>;
  signIn(email: string): Promise<void>;
  signOut(): void;
}

/** Speaks to the API as the app does: JSON:API media type, bearer token when signed in. */
export function createClient(address: string): Client {
  let token: string | null = null;
  const call = async (method: Method, path: string, body?: unknown, headers: Record<string, string> = {}) => {
    const answer = await fetch(path.startsWith('/') ? address + path : `${address}/api/${path}`, {
      method,
      headers: {
        ...(body === undefined ? {} : { 'content-type': 'application/vnd.api+json' }),
        ...(token ? { authorization: `Bearer ${token}` } : {}),
        ...headers,
      },
      body: typeof body === 'string' || body === undefined ? body : JSON.stringify(body),
    });
    const isJson = answer.headers.get('content-type')?.includes('json');
    return {
      status: answer.status,
      headers: answer.headers,
      body: isJson ? await answer.json() : await answer.text(),
    };
  };
  return Object.assign(call, {
    signIn: async (email: string) => {
      const grant = { grant_type: 'password', username: email, password: 'campfire' };
      token = (await call('POST', 'oauth/token', grant)).body.access_token;
    },
    signOut: () => {
      token = null;
    },
  });
}

export const document = (type: string, attributes: Values, relationships: Record<string, string> = {}) => ({
  data: {
    type,
    attributes,
    relationships: Object.fromEntries(
      Object.entries(relationships).map(([name, id]) => [name, { data: { type: 'polymorphic', id } }]),
    ),
  },
});
