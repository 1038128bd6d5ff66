import { formatRank, formatScore } from './LeaderboardRow';

test.each([
  [undefined, '---'],
  [0, '---'],
  [7, '  7'],
  [123, '123'],
])('rank %s', (rank, text) => expect(formatRank(rank)).toBe(text));

test.each([
  [undefined, '0   '],
  [5, '5   '],
  [12345, '12345'],
])('score %s', (score, text) => expect(formatScore(score)).toBe(text));
