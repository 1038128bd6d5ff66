import { fireEvent, screen } from '@testing-library/react';
import { renderKit } from '@/components/testing/renderKit';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { formatRank, formatScore, LeaderboardRow } from './LeaderboardRow';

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

test('a press is reported without the name', () => {
  const event = jest.spyOn(AnalyticsService, 'event').mockImplementation();
  renderKit(<LeaderboardRow item={{ rank: 1, score: 9, user: { id: '7', name: 'Ann Pine' } }} />);
  fireEvent.click(screen.getByText('Ann Pine'));
  expect(event).toHaveBeenCalledWith('rank_click', { eventType: 'user_click', id: '7' });
  expect(JSON.stringify(event.mock.calls)).not.toContain('Ann');
});
