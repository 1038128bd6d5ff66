import { matchesSecretDigest, secretDigest } from './digest';

test('only the same secret matches, and two digests of it differ', async () => {
  const digest = await secretDigest('correct horse');
  expect(digest).not.toContain('horse');
  expect(await secretDigest('correct horse')).not.toBe(digest);
  expect(await matchesSecretDigest('correct horse', digest)).toBe(true);
  expect(await matchesSecretDigest('correct hors', digest)).toBe(false);
  for (const damaged of [undefined, '', 'scrypt$3$zz$00', digest.slice(0, -1)]) {
    expect(await matchesSecretDigest('correct horse', damaged)).toBe(false);
  }
});
