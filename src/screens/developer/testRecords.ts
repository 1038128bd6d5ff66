/**
 * Builds objects that are hard to serialize: they refer to themselves and carry a getter and
 * methods that throw. The failing methods come from a map of names to messages, and the getter is
 * added last, to the finished record.
 */
type Failures = Record<string, string>;

/** Members that fail when they are called, as foreign records' conversions may. */
function failingMethods(failures: Failures) {
  return Object.fromEntries(
    Object.entries(failures).map(([name, message]) => [
      name,
      () => {
        throw new Error(message);
      },
    ]),
  );
}

/**
 * Adds to the record in place, because spreading an object that has such a getter would run it and
 * throw. Being enumerable, it is met by code that walks the keys.
 */
function addFailingGetter(record: object, name: string, message: string) {
  Object.defineProperty(record, name, {
    enumerable: true,
    get() {
      throw new Error(message);
    },
  });
}

function makeRecord(failures: Failures) {
  const record: Record<string, unknown> = {
    message: 'This error has circular references',
    timestamp: new Date(),
    function: () => console.log('This is a function'),
    symbol: Symbol('test'),
    undefined: undefined,
    ...failingMethods(failures),
  };
  // Cycles of different lengths: self leads back in one step, parent.child in two and
  // parent.grandchild.ref in three.
  record.self = record;
  record.parent = { child: record, grandchild: { ref: record } };
  addFailingGetter(record, 'throwingGetter', 'Getter throws!');
  return record;
}

/**
 * JSON.stringify calls toJSON first, so it throws that message before it meets a cycle or the
 * getter.
 */
export const makeSelfReferringRecord = () =>
  makeRecord({ toJSON: 'toJSON method throws to simulate problematic serialization' });

/**
 * Here turning the record into a string or a number throws as well.
 */
export const makeRecordWithFailingConversions = () =>
  makeRecord({
    toJSON: 'toJSON method throws - this will break Sentry serialization!',
    valueOf: 'valueOf throws!',
    toString: 'toString throws!',
  });

export function makeProblematicParameters() {
  const record: Record<string, unknown> = {
    message: 'Session failed',
    timestamp: new Date().toISOString(),
    adid: 'test-ad-id',
    willRetry: true,
    jsonResponse: '{"error": "network_failure"}',
    ...failingMethods({ toJSON: 'toJSON throws in SDK object' }),
  };
  record.self = record;
  addFailingGetter(record, 'details', 'Cannot access details property');
  return record;
}
