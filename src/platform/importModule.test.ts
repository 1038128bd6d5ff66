const ran: string[] = [];

/** As the bundler's own: it asks for a chunk only when it knows one, and throws at once when it knows none. */
jest.mock('expo/internal/async-require-module', () => (id: number, paths: Record<string, string> | null) => {
  const load = (globalThis as { __loadBundleAsync?: (path: string) => Promise<void> }).__loadBundleAsync;
  if (paths?.[id]) return load?.(paths[id]).then(() => id);
  if (!ran.includes('/shared.js')) throw new Error(`Requiring unknown module "${id}"`);
  return Promise.resolve(id);
});

test('whatever is imported first waits for the code that all share, also after a lost connection', async () => {
  let isConnected = false;
  Object.assign(globalThis, {
    sharedCode: '/shared.js',
    async __loadBundleAsync(path: string) {
      await new Promise((resolve) => setTimeout(resolve, path === '/shared.js' ? 20 : 0));
      if (!isConnected) throw new Error('No connection');
      if (!ran.includes(path)) ran.push(path);
    },
  });
  const importModule = require('./importModule');
  await expect(importModule(1, null)).rejects.toThrow('No connection');
  isConnected = true;
  const imported = [importModule(1, null), importModule(2, { 2: '/screen.js' })];
  expect(await Promise.all(imported)).toEqual([1, 2]);
  expect(ran).toEqual(['/shared.js', '/screen.js']);
});
