import { maskSecrets, toImpersonal, toReportable } from './reportable';

const link = 'https://a.b/password/reset?email=ann@b.c&reset_password_token=s3cret/1&from=mail';
const pack = (text: string, times: number): string =>
  times ? pack(encodeURIComponent(text), times - 1) : text;

test.each([
  [link, 'https://a.b/password/reset?email=***&reset_password_token=***&from=mail'],
  ['quarvel://password-reset/ann@b.c/s3cret', 'quarvel://password-reset/***'],
  ['https://a.b/?reset%5Fpassword%5Ftoken=s3cret', 'https://a.b/?reset_password_token=***'],
  ['GET /x?user[password]=s3cret&page=2', 'GET /x?user[password]=***&page=2'],
  ['{"authToken":"s3cret","page":2}', '{"authToken":"***","page":2}'],
  [String.raw`{"body":"{\"password\":\"s3cret\"}"}`, String.raw`{"body":"{\"password\":\"***\"}"}`],
])('%s is told as %s', (text, told) => {
  expect(maskSecrets(text)).toBe(told);
});

test.each([1, 2, 3])('a link packed into another %i times keeps its secrets', (times) => {
  for (const secret of [link, 'quarvel://password-reset/ann@b.c/s3cret', '{"token": "s3cret & 1"}']) {
    const told = maskSecrets(`https://x.app.link/?$canonical_url=${pack(secret, times)}&adj_t=abc`);
    expect(told).toMatch(/^https:\/\/x\.app\.link\/\?\$canonical_url=.*\*\*\*/);
    expect(told).not.toMatch(/s3cret|ann/);
  }
});

test.each([
  'https://a.b/?link=https%3A%2F%2Fc.d%2F%3Ftracker_token%3Dabc',
  'Forgot password? Tokens: 3',
  'x'.repeat(200_000),
])('a text without secrets stays as it is', (text) => {
  const start = performance.now();
  expect(maskSecrets(text)).toBe(text);
  expect(performance.now() - start).toBeLessThan(200);
});

test('records lose their credentials at any depth, and a reset its address', () => {
  const record = {
    email: 'ann@b.c',
    session: { authToken: 's3cret', tracker_token: 'abc', tokens: 3 },
    params: { email: 'ann@b.c', resetPasswordToken: 's3cret' },
    urls: [link],
  };
  const told = toReportable(record);
  expect(told).toEqual({
    email: 'ann@b.c',
    session: { authToken: '***', tracker_token: 'abc', tokens: 3 },
    params: { email: '***', resetPasswordToken: '***' },
    urls: [expect.not.stringMatching(/s3cret|ann/)],
  });
  expect(record.session.authToken).toBe('s3cret');
});

test('the parameters of a screen keep ids and choices, not what people write or who they are', () => {
  expect(
    toImpersonal({
      listId: '7',
      stepIndex: 2,
      type: 'campgrounds',
      checkIn: '2026-05-04',
      userName: 'Ann',
      listItem: { id: '9', note: 'Quiet', extra: 'Gate code 4711' },
      answers: ['ann@b.c'],
      user: { id: '5', phoneNumber: 15551234, twitter: 'annpine', isMember: true },
    }),
  ).toEqual({
    listId: '7',
    stepIndex: 2,
    type: 'campgrounds',
    checkIn: '2026-05-04',
    userName: '***',
    listItem: { id: '9', note: '***', extra: '***' },
    answers: ['***'],
    user: { id: '5', phoneNumber: '***', twitter: '***', isMember: true },
  });
});
