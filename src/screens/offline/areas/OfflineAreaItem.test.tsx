import { fireEvent, screen } from '@testing-library/react';
import { renderKit } from '@/components/testing/renderKit';
import type { MapPack } from '@/offline/mapPacksSlice';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { OfflineAreaItem } from './OfflineAreaItem';

test('a press on an area is reported without the name that it was given', () => {
  const event = jest.spyOn(AnalyticsService, 'event').mockImplementation();
  renderKit(<OfflineAreaItem mapPack={{ id: '7', name: 'Home of Ann' } as MapPack} />);
  fireEvent.click(screen.getByText('Home of Ann'));
  expect(event.mock.calls.map(([name]) => name)).toContain('table_row_offline_area_click');
  expect(JSON.stringify(event.mock.calls)).not.toMatch(/ann/i);
});
