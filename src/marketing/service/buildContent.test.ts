import type { MarketingPage } from '../types';
import { isForUser } from './audience';
import { buildContent } from './buildContent';

const text = (words: unknown) => ({ items: [{ component: 'text', config: { text: words } }] });
const build = (page: Partial<MarketingPage>, values: Record<string, object> = {}) =>
  buildContent(
    { id: 'page', ...page },
    { getValue: (key) => values[key] as never, user: { name: 'Ann' } as never },
  );
const textOf = (page: Partial<MarketingPage>) => build(page)?.items?.[0].config?.text;

test.each([
  ['{{ title }}', { title: 'Camp & "fire"\n\\o/' }, 'Camp &amp; &quot;fire&quot;\n\\o&#x2F;'],
  ['{{{ title }}}', { title: 'a/b' }, 'a/b'],
  ['{{ currentUserName }}{{ none }}', {}, 'Ann'],
  ['<<< a >>> <<< b >>>', {}, '{{ a }} <<< b >>>'],
  ['{{ own }}', {}, ''],
  ['{{ title }}', undefined, '{{ title }}'],
])('%s with %j', (words, params, expected) => {
  const content = { ...text(words), params: { own: 'of the document' } };
  expect(textOf({ content, params })).toBe(expected);
});

test('the values of the document win over those of the page, and the template is named', () => {
  const params = { title: 'page', side: 'page' };
  const template = {
    id: 'other',
    _meta: { variant: 'c' },
    content: { ...text('{{ title }}'), params: { side: 'document' } },
  };
  const content = build({ content: 'key', params }, { key: template });
  expect(content).toEqual({
    ...text('page'),
    params: { title: 'page', side: 'document' },
    metadata: {
      pageID: 'page',
      templateID: 'other',
      templateVariant: 'c',
      pageParams: JSON.stringify(params),
      audience: 'orvoUser',
    },
  });
  expect(template.content.params).toEqual({ side: 'document' });
});

test.each([
  ['no value', { content: 'none' }],
  ['a text', { content: 'text' }],
  ['a list', { content: 'list' }],
  ['no content', {}],
  ['an empty list', { content: [] }],
])('%s is no content', (_, page) => {
  expect(build(page, { text: { content: 'words' }, list: { content: [1] } })).toBeUndefined();
});

test.each([
  ['a raw quote', '{{{ title }}}', { title: '"' }],
  ['an open section', '{{#title}}', { title: 1 }],
])('%s spoils the document', (_, words, params) => {
  expect(() => build({ content: text(words), params })).toThrow();
});

test('three templates take turns by the day of the week', () => {
  const content = ['a', 'b', 'c'].map((words) => text(words));
  const days = [0, 1, 2, 3, 4, 5, 6].map((day) => {
    jest.useFakeTimers({ now: new Date(2027, 1, 28 + day, 9) });
    return textOf({ content });
  });
  jest.useRealTimers();
  expect(days.join('')).toBe('abcabca');
});

const page = (more: Partial<MarketingPage>) => ({ id: 'page', ...more });
test.each<[Partial<MarketingPage>, camperType: string | string[] | null, boolean]>([
  [{}, null, true],
  [{}, 'rv', true],
  [{ audience: [] }, null, false],
  [{ audience: ['anonymous'] }, null, true],
  [{ audience: ['anonymous'] }, 'rv', false],
  [{ audience: ['orvoUser'] }, 'rv', true],
  [{ audience: ['orvoUser'], camperType: ['tent', 'van'] }, ['rv', 'van'], true],
  [{ audience: ['orvoUser'], camperType: ['tent'] }, 'rv', false],
  [{ audience: ['anonymous'], camperType: ['tent'] }, null, true],
  [{ camperType: ['tent'] }, 'rv', true],
  [{ template: true }, null, false],
])('%j for a camper of type %j: %s', (more, camperType, expected) => {
  expect(isForUser(page(more), camperType ? { camperType } : null)).toBe(expected);
});
