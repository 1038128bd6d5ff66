import axios from 'axios';
import { updateQuarvelBaseUrls } from '@/api/clients';
import { createServer, type ServerOptions } from '../../../backend/server';

/** Starts the development backend for a test file, and points the app's clients to it. */
export async function startBackend(options?: ServerOptions) {
  const server = await createServer(options);
  const address = await server.listen({ port: 0, host: '127.0.0.1' });
  updateQuarvelBaseUrls(`${address}/api`);
  return {
    address,
    close: () => server.close(),
    /** Uses one of the switches for tests, such as "reset" or "faults". */
    tell: (path: string, data: object = {}, method = 'POST') =>
      axios.request({ method, url: `${address}/__test/${path}`, data }),
  };
}

export type Backend = Awaited<ReturnType<typeof startBackend>>;
