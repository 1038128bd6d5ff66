/*
 * Pins down which addresses count as leading to a given host, and how one written without a scheme
 * is completed before it is opened.
 */
import { isOnSite, toWebAddress } from './webAddress';

test.each([
  ['https://www.reserve.test/camp/1', true],
  ['HTTP://Reserve.test', true],
  ['www.reserve.test/camp/1?x=1', true],
  ['reserve.test:8080/camp', true],
  ['https://reserve.test.evil.test/', false],
  ['https://notreserve.test/', false],
  ['https://evil.test/?to=www.reserve.test', false],
  ['evil.test/www.reserve.test', false],
  ['https://www.reserve.test@evil.test/', false],
  ['javascript://reserve.test/%0aalert(1)', false],
  ['', false],
  [null, false],
  ['https://', false],
])('%s is on the site reserve.test: %s', (address, expected) => {
  expect(isOnSite(address, 'reserve.test')).toBe(expected);
});

test.each([
  ['camp.test/a', 'https://camp.test/a'],
  [' http://camp.test ', 'http://camp.test'],
  ['mailto:a@camp.test', 'mailto:a@camp.test'],
  [undefined, ''],
])('%s opens as %s', (address, expected) => {
  expect(toWebAddress(address)).toBe(expected);
});
