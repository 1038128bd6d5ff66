/*
 * Checks that beforeSend filters breadcrumbs and renames reports of thrown values that are not
 * errors. It changes the report it is given and returns nothing, so each test looks at the same
 * object afterwards.
 */
import type { SentryReport } from '@/platform/sentry';
import { beforeSend } from './beforeSend';

test('drops breadcrumbs of the view lifecycle and of requests only', () => {
  const report: SentryReport = {
    breadcrumbs: [
      { category: 'ui.lifecycle' },
      { category: 'network' },
      {},
      { category: 'ui.viewcontroller' },
      { category: 'http' },
    ],
  };
  beforeSend(report, new Error('x'));
  // The breadcrumb without a category stays, since a missing category counts as an empty text,
  // which is not on the unwanted list.
  expect(report.breadcrumbs).toEqual([{ category: 'network' }, {}]);
});

class Refusal {}
const NON_ERROR = 'Non-Error exception captured with keys: reason';

// A message wins over a reason, and without serialized fields the value keeps its text.
test.each<[thrown: unknown, serialized: object | undefined, type: string, value: string]>([
  [new Refusal(), { reason: 'closed' }, 'NonError:Refusal', 'closed'],
  [new Refusal(), { message: 'first', reason: 'closed' }, 'NonError:Refusal', 'first'],
  [undefined, undefined, 'NonError:UnknownObject', NON_ERROR],
])('names a thrown non-error: %p %j', (thrown, serialized, type, value) => {
  const report: SentryReport = {
    exception: { values: [{ type: 'Error', value: NON_ERROR, mechanism: { synthetic: true } }] },
    extra: serialized && { __serialized__: serialized },
  };
  beforeSend(report, thrown);
  expect(report.exception?.values).toEqual([{ type, value, mechanism: {} }]);
});
