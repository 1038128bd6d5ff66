import {
  formatBytes,
  formatCents,
  formatPhoneNumber,
  formatPrice,
  priceExists,
  priceFromInputText,
} from './format';

test.each([
  [0, undefined, '0 Bytes'],
  [undefined, undefined, '0 Bytes'],
  [-2048, undefined, '0 Bytes'],
  [1536, undefined, '1.5 KB'],
  [1536, 0, '2 KB'],
  [1536, -3, '2 KB'],
  [1_048_575, undefined, '1024 KB'],
  [1_048_576, undefined, '1 MB'],
  [0.5, undefined, '0.5 Bytes'],
  [1024 ** 9, undefined, `${1024 ** 9} Bytes`],
])('%s bytes with %s decimals', (bytes, decimals, text) => {
  expect(formatBytes(bytes, decimals)).toBe(text);
});

test.each([
  ['5035551234', '(503) 555-1234'],
  [5035551234, '(503) 555-1234'],
  ['1 (503) 555-1234', '+1 (503) 555-1234'],
  ['503.555.1234 ext 567', '(503) 555-1234 x567'],
  ['555-1234', '555-1234'],
  [null, null],
])('phone number %s', (value, text) => {
  expect(formatPhoneNumber(value)).toBe(text);
});

test('prices', () => {
  expect([1999, 5, -150, undefined].map((cents) => formatCents(cents))).toEqual([
    '19.99',
    '0.05',
    '-1.50',
    '0.00',
  ]);
  expect([undefined, 0, '12.5', 7].map(formatPrice)).toEqual(['$0.00', '$0.00', '$12.50', '$7.00']);
  expect(['$ 12.345', '$ 7.', 'abc', '$ 0', undefined].map(priceFromInputText)).toEqual([
    '12.34',
    '7.',
    '',
    '0',
    '',
  ]);
  expect([0, '0', '', undefined, null, false].map(priceExists)).toEqual([
    true,
    true,
    false,
    false,
    false,
    false,
  ]);
});
