import { QuarvelError } from './errors';
import { resolver } from './resolver';

test('only the first settle counts', async () => {
  const first = resolver<string>();
  expect(first.getStatus()).toBe('pending');
  first.resolve('done');
  first.cancel();
  first.reject(new Error('late'));
  expect(first.getStatus()).toBe('resolved');
  await expect(first).resolves.toBe('done');
});

test('a cancelled one fails whoever waits for it', async () => {
  const camera = resolver();
  camera.cancel();
  camera.resolve();
  expect(camera.getStatus()).toBe('cancelled');
  await expect(camera).rejects.toEqual(new QuarvelError('promise cancelled'));
});
