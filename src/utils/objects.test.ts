import { AssertionError } from './errors';
import { assertIsDefined } from './guards';
import {
  deepMap,
  extractUniqueStringArrayFromRecursiveStringArrayObject,
  firstObject,
  flattenAndFormatKeys,
  toKeyValuePair,
} from './objects';

test('flattens the parameters of an event: later entries win, everything becomes text', () => {
  const cyclic: Record<string, unknown> = { list: [] };
  (cyclic.list as unknown[]).push(cyclic);
  expect(
    flattenAndFormatKeys({
      userId: 1,
      name: 'a',
      data: { name: 'b', isNew: true },
      none: undefined,
      list: [1],
    }),
  ).toEqual({ user_id: '1', name: 'b', is_new: 'true', list: '[1]' });
  expect(() => flattenAndFormatKeys(cyclic)).not.toThrow();
});

test('collects the elements of all lists once, also from an object that holds itself', () => {
  const config: Record<string, unknown> = { a: ['x', 'y'], b: { c: ['y', 'z'], d: 'not in a list' } };
  config.self = config;
  expect(extractUniqueStringArrayFromRecursiveStringArrayObject(config)).toEqual(['x', 'y', 'z']);
});

test('small object helpers', () => {
  expect(firstObject({ 12: 'a', 7: 'b' })).toBe('b');
  expect(firstObject(null)).toBeUndefined();
  expect(toKeyValuePair({ a: 1 })).toEqual([{ key: 'a', value: 1 }]);
  expect(toKeyValuePair([1])).toEqual([]);
  expect(deepMap({ a: [1, { b: 2 }] }, (leaf, key) => `${key}:${leaf}`)).toEqual({
    a: ['0:1', { b: 'b:2' }],
  });
  expect(() => assertIsDefined(null)).toThrow(
    new AssertionError("Expected 'val' to be defined, but received null"),
  );
});
