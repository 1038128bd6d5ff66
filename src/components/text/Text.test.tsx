import { fireEvent, screen } from '@testing-library/react';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { renderKit } from '../testing/renderKit';
import type { ColorToken } from '../theme';
import { EventedTouchableOpacity } from '../touchable';
import { Text, Written } from '.';

const mockOpenURL = jest.fn();
jest.mock('@/services/urls', () => ({ openURL: (url: string) => mockOpenURL(url) }));

const colorOf = (text: string) => getComputedStyle(screen.getByText(text)).color;

test('a colour comes from the typography or from fontColor alone', () => {
  renderKit(
    <>
      <Text.Body style={{ color: 'red' }}>own</Text.Body>
      <Text.Body fontColor="$colors-baseWhite">white</Text.Body>
      <Text.Body fontColor={'#ffffff' as ColorToken}>no token</Text.Body>
    </>,
  );
  expect(colorOf('own')).toBe('rgb(61, 59, 59)');
  expect(colorOf('white')).toBe('rgb(255, 255, 255)');
  expect(colorOf('no token')).toBe('rgb(17, 17, 17)');
});

test('a pressable text answers the mouse and the keyboard, without an argument', () => {
  const onPress = jest.fn();
  const clock = jest.spyOn(performance, 'now').mockReturnValue(1000);
  renderKit(<Text.Body onPress={onPress}>More</Text.Body>);
  fireEvent.click(screen.getByRole('button', { name: 'More' }));
  clock.mockReturnValue(2000);
  fireEvent.keyDown(screen.getByText('More'), { key: 'Enter' });
  expect(onPress.mock.calls).toEqual([[], []]);
  clock.mockRestore();
});

test('Markdown draws headings, lists and emphasis, and opens links through the app', async () => {
  renderKit(
    <Text.Markdown>
      {'# Rules\n\n1. Be **quiet**\n\nSee [more](https://example.com/a) <b>raw</b>'}
    </Text.Markdown>,
  );
  expect(await screen.findByRole('heading', { name: 'Rules' })).toBeTruthy();
  expect(screen.getByText('1.')).toBeTruthy();
  expect(getComputedStyle(screen.getByText('quiet')).fontFamily).toBe('Montserrat-Bold');
  expect(screen.getByText(/<b>raw<\/b>/)).toBeTruthy();
  fireEvent.click(screen.getByRole('link', { name: 'more' }));
  expect(mockOpenURL).toHaveBeenCalledWith('https://example.com/a');
});

test('a press is reported by the words of the app, not by those that somebody wrote', () => {
  const event = jest.spyOn(AnalyticsService, 'event').mockImplementation();
  renderKit(
    <EventedTouchableOpacity eventID="row" onPress={() => undefined}>
      <Text.Body>
        <Written text="For Ada" />
      </Text.Body>
      <Text.Body>3 Saves</Text.Body>
    </EventedTouchableOpacity>,
  );
  fireEvent.click(screen.getByText('For Ada'));
  expect(event.mock.calls[0]).toEqual([
    'blanket_app_click',
    expect.objectContaining({ clickLabel: '3 Saves' }),
  ]);
});
