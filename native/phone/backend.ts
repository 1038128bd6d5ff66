import { createServer } from '../../backend/server';

/** A development backend of the test's own: tells its parent where it listens. */
createServer({ places: 400 })
  .then((server) => server.listen({ port: 0, host: '127.0.0.1' }))
  .then((address) => process.send?.(address));
