import { act, fireEvent, screen } from '@testing-library/react';
import { renderKit, setReachable } from '@/components/testing/renderKit';
import { Content } from '@/marketing/templates/Content';
import { registerTemplateParts } from '@/marketing/templates/hostParts';
import { NavigationService } from '@/navigation/NavigationService';
import type { RootState } from '@/store/types';
import { selectDisplayedMapKey } from '@/store/ui/uiSelectors';
import { TemplateActions } from './TemplateActions';

const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation();

beforeAll(() => registerTemplateParts({ AppActions: TemplateActions, InlineSlot: () => null }));
beforeEach(() => navigate.mockClear());

async function press(action: string, actionConfig?: object) {
  const label = { component: 'text', config: { text: 'Press' } };
  const config = { action, actionConfig };
  const { store } = renderKit(
    <Content items={[{ component: 'action', config, content: { items: [label] } }]} />,
  );
  act(() => setReachable(store, true));
  await act(async () => void fireEvent.click(screen.getByText('Press')));
  return store.getState() as RootState;
}

const filters = { prefilledFields: { partner: 'all' }, scrollTo: 'partner' };

test.each<[string, object | undefined, unknown[]]>([
  [
    'navigateAutoComplete',
    { screen: 'any' },
    ['AutocompleteScreen', expect.objectContaining({ fromScreen: 'EditReview' })],
  ],
  ['navigateAutoComplete', undefined, []],
  ['createTrip', undefined, ['TripWizard', expect.objectContaining({ initialized: true })]],
  [
    'prefilledSearchFilterNavigate',
    { ...filters, disableRootNavigation: true, immediateNavigation: true },
    ['NativeStack', { screen: 'SearchFilters', params: filters }],
  ],
  ['prefilledSearchFilterNavigate', undefined, []],
])('%s with %j', async (action, actionConfig, expected) => {
  await press(action, actionConfig);
  expect(navigate.mock.calls.flat()).toEqual(expected);
});

test('the discounts tip filters the displayed map by its partners and goes nowhere', async () => {
  const state = await press('discountFilter');
  const { searchFilters } = state.searchConfig.appliedSearch[selectDisplayedMapKey(state)];
  expect(searchFilters).toEqual({ partner: 'all' });
  expect(navigate).not.toHaveBeenCalled();
});
