/*
 * Renders the preview with a faked layout and checks when it collapses, what a press does and what
 * gets reported. The draw helper sets the measured size, renders and returns the text element with
 * a reader for its current line limit. The last table calls getPreviewBody directly, since cutting
 * the body needs no layout.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { renderKit } from '../testing/renderKit';
import { getPreviewBody } from './getPreviewBody';
import { PreviewText, type PreviewTextProps } from './PreviewText';

const mockOpenURL = jest.fn();
// Jest lifts this call above the imports, so the arrow function looks the mock up only when a link
// is opened.
jest.mock('@/services/urls', () => ({ openURL: (url: string) => mockOpenURL(url) }));

/** Browsers lay texts out; here each is as high as it is told to be. */
async function draw(lines: number, props: Partial<PreviewTextProps>, width = 300) {
  jest.spyOn(HTMLElement.prototype, 'offsetWidth', 'get').mockReturnValue(width);
  // A plain function, because the height depends on the element being measured: with a line height
  // of 20, 15 lines make 300.
  jest.spyOn(HTMLElement.prototype, 'offsetHeight', 'get').mockImplementation(function (this: HTMLElement) {
    return lines * Number.parseFloat(getComputedStyle(this).lineHeight);
  });
  renderKit(<PreviewText body="Level sites." numCollapsedLines={10} {...props} />);
  const text = await screen.findByTestId('preview_textgroup');
  // A function, so that each call reads the style as it is after the latest press.
  return { text, limit: () => Reflect.get(text.style, 'WebkitLineClamp') || 'none' };
}

afterEach(() => jest.restoreAllMocks());

test('a press is reported without the text', async () => {
  const event = jest.spyOn(AnalyticsService, 'event').mockImplementation();
  const { text } = await draw(15, { body: 'Gate code 4711', expandable: true });
  fireEvent.click(text);
  expect(event.mock.calls.map(([name]) => name)).toContain('preview_text_toggle_click');
  expect(JSON.stringify(event.mock.calls)).not.toContain('4711');
});

test('a long text collapses, and the link or a press on the text opens and closes it', async () => {
  const { text, limit } = await draw(15, { expandable: true });
  expect(limit()).toBe('10');
  fireEvent.click(screen.getByText('Read More'));
  expect(limit()).toBe('none');
  expect(screen.getByText('Read Less')).toBeTruthy();
  fireEvent.click(text);
  expect(limit()).toBe('10');
  expect(screen.getByText('Read More')).toBeTruthy();
});

test('a text without room, as behind another screen, does not count as long', async () => {
  // Fifteen lines would be over the limit of 10; only the width of 0 keeps the link away.
  await draw(15, { expandable: true }, 0);
  expect(screen.queryByText(/^Read/)).toBeNull();
});

// Ten lines are exactly the limit, and only more than that counts as long. Without expandable the
// lines are not even counted, so 40 change nothing.
test.each([
  ['that fits', 10, { expandable: true }],
  ['that may not collapse', 40, {}],
])('a text %s shows whole, without a link', async (_, lines, props) => {
  const { text, limit } = await draw(lines, props);
  fireEvent.click(text);
  expect(limit()).toBe('none');
  expect(screen.queryByText(/^Read/)).toBeNull();
});

test('where a drawer has the whole text, only the link leads there', async () => {
  const openDescriptionDrawer = jest.fn();
  const { text, limit } = await draw(15, { expandable: true, openDescriptionDrawer });
  fireEvent.click(text);
  expect(openDescriptionDrawer).not.toHaveBeenCalled();
  fireEvent.click(screen.getByText('Read More'));
  expect(openDescriptionDrawer).toHaveBeenCalledTimes(1);
  // The drawer takes the place of the toggle, so the text behind it stays collapsed.
  expect(limit()).toBe('10');
});

test('keeps the line breaks of the writer, leaves out tags and opens links', async () => {
  const { text } = await draw(2, { body: '<i>Quiet</i>.\nSee [the map](https://example.com/map).' });
  await waitFor(() => expect(text.textContent).toBe('Quiet.\nSee the map.'));
  fireEvent.click(screen.getByRole('link', { name: 'the map' }));
  expect(mockOpenURL).toHaveBeenCalledWith('https://example.com/map');
});

// The heading body has 7 + 493 = 500 characters; cut at 300 and given three dots it has 303. A
// plain body ignores the limit.
test.each([
  ['a text with headings, collapsed', `# Rules${'x'.repeat(493)}`, 300, 303],
  ['the same, open', `# Rules${'x'.repeat(493)}`, undefined, 500],
  ['a plain text, collapsed', 'x'.repeat(500), 300, 500],
])('%s', (_, body, limit, length) => {
  expect(getPreviewBody(body, limit)).toHaveLength(length);
});
