import { AnalyticsService } from './analytics/AnalyticsService';
import { normalizeInternationallyFormattedUSNumber } from './phoneNumbers';

test('answers ten digits, or the value as it is with one report', () => {
  const exception = jest.spyOn(AnalyticsService, 'exception').mockImplementation();
  expect(normalizeInternationallyFormattedUSNumber('+1 503 555 1234', true)).toBe('5035551234');
  expect(normalizeInternationallyFormattedUSNumber(null, true)).toBeNull();
  expect(exception).not.toHaveBeenCalled();
  expect(normalizeInternationallyFormattedUSNumber('555-1234', true)).toBe('555-1234');
  expect(exception).toHaveBeenCalledTimes(1);
});
