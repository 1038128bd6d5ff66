import { decodeEntities, fillJsonPlaceholders, fillPlaceholders } from './fillPlaceholders';

const link = "https://quarvel.com/a/b?x=1&y='2'#`c`";

test.each([
  ['{{ title }}', { title: 'Smith & Sons' }, 'Smith &amp; Sons'],
  ['{{{ title }}}', { title: '<b>"A/B"</b>' }, '<b>"A/B"</b>'],
  ['[{{ missing }}]', {}, '[]'],
  ['{{ count }}{{ empty }}', { count: 3, empty: null }, '3'],
  ['{{ sponsor.name }}', { sponsor: { name: 'Pines' } }, 'Pines'],
  ['{{#names}}{{ . }} {{/names}}', { names: ['a', 'b'] }, 'a b '],
  // Nothing that the language itself hangs on each value is reached, let alone called.
  ['[{{ constructor }}{{ toString }}{{ title.constructor }}{{ __proto__ }}]', { title: 'a' }, '[]'],
  ['[{{#constructor.constructor}}alert(1){{/constructor.constructor}}]', {}, '[]'],
])('%s with %j', (template, data, expected) => {
  expect(fillPlaceholders(template, data)).toBe(expected);
});

test.each([link, 'O\'Neil & "Sons" <a@b.c>', '&amp; stays', 'C:\\camp\nline two\t✓'])(
  'comes out as it went in: %s',
  (value) => {
    const json = JSON.stringify({ text: '{{ value }}' });
    const { text } = JSON.parse(fillJsonPlaceholders(json, { value }));
    expect(decodeEntities(text)).toBe(value);
    expect(decodeEntities(fillPlaceholders('{{ value }}', { value }))).toBe(value);
  },
);

test('sections inside sections come to an end', () => {
  const list = Array(50).fill('a');
  const template = `${'{{#list}}'.repeat(9)}x${'{{/list}}'.repeat(9)}`;
  expect(() => fillPlaceholders(template, { list })).toThrow('repeats too much');
  const value = 'x'.repeat(10_000);
  for (const place of ['{{ value }}', '{{{ value }}}'])
    expect(() => fillPlaceholders(place.repeat(10_000), { value })).toThrow('too long');
});
