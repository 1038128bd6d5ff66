import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react';
import { renderKit } from '@/components/testing/renderKit';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { updateActiveModels } from '@/store/models/modelActions';
import { signIn, withModels } from '@/store/testing/stateAfter';
import { SavedLocations } from './SavedLocations';

jest.mock('@/actions/startFetch', () => ({ startFetch: () => async () => undefined }));

const Stack = createNativeStackNavigator();
const List = () => null;
const invitation = ['Save your favorite campgrounds.', 'Find and Save Campgrounds'];

test.each<[story: string, isSignedIn: boolean, itemsCounts: number[], shown: string[], hasMore: boolean]>([
  ['signed out', false, [], ['Join to save your favorite campgrounds.', 'Join or Sign In'], false],
  ['no list', true, [], invitation, false],
  ['only an empty list', true, [0], invitation, false],
  ['a list', true, [1], ['List 0', '1 Save'], true],
  ['two lists, of which one is empty', true, [0, 5], ['0 Saves', '5 Saves'], true],
])('%s', async (_, isSignedIn, itemsCounts, shown, hasMore) => {
  const { store } = renderKit(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Trips" component={SavedLocations} />
        <Stack.Screen name="List" component={List} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(async () => {
    if (isSignedIn) store.dispatch(signIn);
    const lists = itemsCounts.map((itemsCount, index) => ({
      id: `${index}`,
      type: 'lists',
      authorId: '7',
      title: `List ${index}`,
      itemsCount,
    }));
    store.dispatch(withModels({ id: '7', type: 'users', listsCount: lists.length }, ...lists));
    store.dispatch(updateActiveModels({ lists: { users: { 7: lists.map(({ id }) => id) } } }));
  });
  for (const text of shown) expect(screen.queryByText(text)).toBeTruthy();
  expect(Boolean(screen.queryByLabelText('All lists'))).toBe(hasMore);
  if (!hasMore) return;
  const event = jest.spyOn(AnalyticsService, 'event').mockImplementation();
  await act(async () => void fireEvent.click(screen.getByText('List 0')));
  expect(event.mock.calls.map(([name]) => name)).toEqual(
    expect.arrayContaining(['blanket_app_click', 'road_trip_click']),
  );
  // What somebody called a list is nobody else's business.
  expect(JSON.stringify(event.mock.calls)).not.toContain('List 0');
});
