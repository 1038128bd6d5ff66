import { files } from '.';

test('a download ends when the server falls silent', async () => {
  jest.useFakeTimers();
  const silentServer = (_url: string, { signal }: { signal: AbortSignal }) =>
    new Promise((_resolve, reject) => {
      signal.addEventListener('abort', () => reject(new Error('Given up')));
    });
  globalThis.fetch = silentServer as never;
  const ended = expect(files.download('http://server.test/file', '/files/file')).rejects.toThrow('Given up');
  await jest.advanceTimersByTimeAsync(60_000);
  await ended;
  jest.useRealTimers();
});
