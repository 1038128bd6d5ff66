import { act, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { renderKit } from '../testing/renderKit';
import { FrameWidth } from './column';
import { FlatListScreen } from './FlatListScreen';
import { ScrollView } from './ScrollView';

// jsdom lays nothing out.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => ({
  ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
  measureParentSize: () => ({ x: 0, y: 0, width: 1000, height: 667 }),
  measureFirstChildLayout: () => ({ x: 0, y: 0, width: 1000, height: 667 }),
  measureItemLayout: () => ({ x: 0, y: 0, width: 100, height: 100 }),
}));

const Content = () => <Text testID="width">{useSafeAreaFrame().width}</Text>;
const renderItem = () => <Content />;

test.each<[string, number, ReactNode, number]>([
  [
    'a page on a phone',
    375,
    <ScrollView key="page">
      <Content />
    </ScrollView>,
    375,
  ],
  [
    'a page on a tablet',
    1000,
    <ScrollView key="page">
      <Content />
    </ScrollView>,
    560,
  ],
  [
    'a page of pictures',
    1000,
    <ScrollView key="page" fullWidth>
      <Content />
    </ScrollView>,
    1000,
  ],
  ['a row', 1000, <FlatListScreen key="list" data={[{ id: 1 }]} renderItem={renderItem} />, 560],
  ['a card', 1000, <FlatListScreen key="list" hasCards data={[{ id: 1 }]} renderItem={renderItem} />, 500],
  [
    'a card on a phone',
    375,
    <FlatListScreen key="list" hasCards data={[{ id: 1 }]} renderItem={renderItem} />,
    375,
  ],
])('%s fits what is as wide as the screen', async (_, screenWidth, element, expected) => {
  renderKit(<FrameWidth width={screenWidth}>{element}</FrameWidth>);
  await act(async () => {});
  expect(screen.getByTestId('width').textContent).toBe(String(expected));
});
