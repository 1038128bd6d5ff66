import { fireEvent, render, screen } from '@testing-library/react';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { Icon } from '../icon';
import { Text } from '../text';
import { Button } from '.';

let events: [string, unknown][];

beforeEach(() => {
  events = [];
  jest.spyOn(AnalyticsService, 'event').mockImplementation((name, params) => {
    events.push([name, params]);
  });
});

test('a press reports its click before the handler runs with the id', () => {
  const onPress = jest.fn(() => expect(events).toHaveLength(2));
  render(
    <Button.Primary id="save-list" onPress={onPress} style={{ backgroundColor: 'red' }}>
      <Text.CtaButton>Save</Text.CtaButton>
      <Icon icon="heart" />
    </Button.Primary>,
  );
  const button = screen.getByTestId('save-list');
  expect(getComputedStyle(button).backgroundColor).toBe('rgb(57, 124, 112)');
  fireEvent.click(screen.getByRole('button', { name: 'Save' }));
  fireEvent.click(button);
  expect(onPress.mock.calls).toEqual([['save-list']]);
  expect(events).toEqual([
    ['blanket_app_click', expect.objectContaining({ clickLabel: 'Save [heart]', clickType: 'button' })],
    ['save_list_click', { eventType: 'user_click', control: 'button' }],
  ]);
});

test('a disabled button is silent, a loading one still takes presses', () => {
  const onPress = jest.fn();
  render(
    <>
      <Button id="off" disabled onPress={onPress} />
      <Button id="busy" loading onPress={onPress} />
    </>,
  );
  fireEvent.click(screen.getByTestId('off'));
  expect(onPress).not.toHaveBeenCalled();
  expect(events).toEqual([]);
  fireEvent.click(screen.getByTestId('busy'));
  expect(onPress).toHaveBeenCalledWith('busy');
});

test('an icon is named after its key, and an unknown key draws the magnifying glass', () => {
  render(
    <>
      <Icon icon="chevronRight" onPress={() => undefined} />
      <Icon testID="unknown" icon={'bushwhack' as 'search'} />
      <Icon testID="inherited" icon={'constructor' as 'search'} />
      <Icon testID="search" icon="search" />
    </>,
  );
  expect(screen.getByRole('button', { name: 'Chevron Right' })).toBeTruthy();
  const search = screen.getByTestId('search').textContent;
  expect(screen.getByTestId('unknown').textContent).toBe(search);
  expect(screen.getByTestId('inherited').textContent).toBe(search);
});
