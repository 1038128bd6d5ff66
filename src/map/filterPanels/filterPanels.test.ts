import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import type { PanelNode, SearchFilterDefinition } from '../search/types';
import { buildChildren, extractPanelKeys } from './buildChildren';
import { extractFilterKeys, extractValue, skipFetchForDefaultValues } from './filterValues';
import { reportFilterAnalyticsOnChange } from './reportFilterAnalyticsOnChange';

const definitions: Record<string, SearchFilterDefinition> = {
  rating: { id: 'rating', controlType: 'radio', filterMeta: { defaultValue: 'any' } },
  drive_time: { id: 'drive_time', controlType: 'drive_time', filterMeta: { defaultValue: 'any' } },
  free: {
    id: 'free',
    controlType: 'multi_select',
    options: [
      { value: 'dispersed', displayName: 'Dispersed Camping' },
      { value: 'parking', displayName: 'Overnight Parking' },
    ],
  },
};
const filter = (id: string): PanelNode => ({ type: 'search-filters', id });
const group = (groupId: string, content: PanelNode[], hidden = false): PanelNode => ({
  type: 'search-filter-group',
  name: groupId,
  groupId,
  content,
  hidden,
});
const panel: PanelNode[] = [
  group('outer', [
    group('inner', [filter('free'), filter('unknown')]),
    group('secret', [filter('rating')], true),
  ]),
  { ...filter('rating'), hidden: true },
  { type: 'search-filter-component', id: 'preview' },
  { type: 'search-filter-copy-group', groupId: 'more', copy: 'More to come' },
  filter('drive_time'),
  { type: 'group', id: 'old' },
];
const tree = buildChildren(panel, definitions, 'drawer_', 'Drawer');

test('a panel becomes a tree of fields without what shows nothing', () => {
  expect(tree?.children?.map(({ fieldId, type }) => `${fieldId} ${type}`)).toEqual([
    'drawer_outer-group group',
    'drawer_rating radioSpaceBetween',
    'preview searchFilterComponent',
    'drawer_more-group searchFilterCopyGroup',
    'drawer_drive_time driveTime',
  ]);
  const [outer] = tree?.children ?? [];
  expect(outer.children?.map(({ name, children }) => [name, children?.map((field) => field.name)])).toEqual([
    ['inner', ['free']],
  ]);
  expect(extractPanelKeys(panel)).toEqual(['free', 'unknown', 'rating', 'preview', 'drive_time', 'old']);
});

test('the values of a panel are the applied ones, else the defaults', () => {
  expect(extractValue(tree, { free: 'parking', drive_time: '', bbox: '1' })).toEqual({
    free: 'parking',
    rating: 'any',
    drive_time: 'any',
  });
  expect(tree && extractFilterKeys(tree)).toEqual(['free', 'rating', 'preview', 'drive_time']);
});

test.each([
  [undefined, true],
  [{ rating: 'any', startDate: null }, true],
  [{ rating: 'any', bbox: '1,2,3,4' }, false],
  [{ rating: '3' }, false],
  [{ free: 'any' }, false],
])('%j asks for nothing: %s', (filters, skips) => {
  expect(skipFetchForDefaultValues(tree, filters)).toBe(skips);
});

test.each([
  ['free', 'dispersed', undefined, 'Dispersed Camping', true],
  ['free', 'parking', 'dispersed,parking', 'Dispersed Camping', false],
  ['free', '', 'dispersed', 'Dispersed Camping', false],
  ['drive_time', '-105.1,39.7,2h', 'any', 'drive_time', '2h'],
  ['rating', '4', 'any', 'rating', '4'],
])('%s from %2$j to %1$j is reported', (name, value, previous, key, reported) => {
  const event = jest.spyOn(AnalyticsService, 'event').mockImplementation();
  reportFilterAnalyticsOnChange(tree, { [name]: value, elsewhere: '1' }, { [name]: previous });
  expect(event.mock.calls).toEqual([
    ['search_filter_changed', { key, value: reported, panelSource: 'Drawer' }],
  ]);
  event.mockRestore();
});
