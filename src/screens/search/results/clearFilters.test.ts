import type { FilterPanelConfig } from '@/map/filterPanels/buildChildren';
import { getFilterClearance } from './clearFilters';

const field = (name: string, value?: string) => ({ name, type: 'select', value }) as FilterPanelConfig;
const panel = {
  name: 'panel',
  type: 'group',
  children: [field('rating', 'any'), field('amenities')],
} as FilterPanelConfig;

test('clearing takes back the panel’s filters, dates and area, and leaves the others', () => {
  const applied = { rating: '4', amenities: 'water', bbox: '1,2,3,4', startDate: '2027-07-09', pioneer: 'x' };
  expect(getFilterClearance(panel, applied)).toEqual({
    rating: 'any',
    amenities: null,
    bbox: null,
    startDate: null,
  });
});
