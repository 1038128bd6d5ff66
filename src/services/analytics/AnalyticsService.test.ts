/*
 * Sends reports through a fresh analytics service and looks at what reaches the end of its
 * middleware chain. makeService puts the given middlewares first and a recorder last, so a
 * recorded message has passed all of them. The tests cover failing and repeated steps, the shape
 * of messages, the naming of sign-ins and the separate messaging route.
 */
import { AnalyticsServiceClass } from './AnalyticsService';
import * as eventNames from './eventNames';
import type { AnalyticsMessage, Middleware } from './Pipeline';

function makeService(...middlewares: Middleware[]) {
  const service = new AnalyticsServiceClass();
  const seen: AnalyticsMessage[] = [];
  for (const middleware of middlewares) service.use(middleware);
  service.use((message, next) => {
    seen.push(message);
    return next();
  });
  // names reads the list when called, so it includes messages that arrived after makeService
  // returned.
  return { service, seen, names: () => seen.map(({ event }) => event) };
}

describe('pipeline', () => {
  test.each<[string, Middleware]>([
    [
      'throws before next',
      () => {
        throw new Error('broken SDK');
      },
    ],
    [
      'throws after next',
      (_message, next) => {
        next();
        throw new Error('broken SDK');
      },
    ],
    ['never settles after next', (_message, next) => next().then(() => new Promise(() => undefined))],
  ])('a middleware that %s leaves the message its way', (_name, middleware) => {
    const { service, names } = makeService(middleware);
    // Nothing is awaited before the check, so the message must get past the faulty middleware
    // within this very call.
    service.event('one');
    expect(names()).toEqual(['one']);
  });

  test('a second next runs nothing and fails', async () => {
    let second: Promise<void> | undefined;
    const { service, names } = makeService((_message, next) => {
      next();
      // The second call returns a rejected promise instead of throwing, which is why it can be
      // stored and examined later.
      second = next();
    });
    service.event('one');
    expect(names()).toEqual(['one']);
    await expect(second).rejects.toThrow('next() called multiple times');
  });

  test('a middleware that rejects before next is passed over', async () => {
    const { service, names } = makeService(() => Promise.reject(new Error('offline')));
    service.event('one');
    // A rejection becomes known only in a microtask, so the message moves on one turn later than
    // after a synchronous throw.
    await Promise.resolve();
    expect(names()).toEqual(['one']);
  });

  test('a middleware that returns without next ends the journey', () => {
    // Returning normally without next is a deliberate stop, unlike a failure, after which the
    // message travels on.
    const { service, names } = makeService(() => undefined);
    service.event('one');
    expect(names()).toEqual([]);
  });

  test('a report from inside a middleware passes the whole chain first', () => {
    const { service, names } = makeService(({ event }, next) => {
      // The condition lets the inner report through without starting another one, which would
      // otherwise go on endlessly.
      if (event === 'outer') service.exception('inner', 'failed');
      return next();
    });
    service.event('outer');
    expect(names()).toEqual(['inner', 'outer']);
  });
});

describe('messages', () => {
  test('carry names by the word rule, a copy of the caller’s params and the place of the failure', () => {
    const { service, seen } = makeService(({ params }, next) => {
      // Writes into the params as a real middleware may; on the frozen original this assignment
      // would throw.
      params.added = true;
      return next();
    });
    // Often a record of the store.
    const params = Object.freeze({ id: 1 });
    service.event('marketing_event_screen_view_welcomeScreen3', params);
    service.exception('Sentry Test Error', 'text', undefined, 'debug');
    service.event('bare');
    expect(seen[0]).toEqual({
      type: 'event',
      event: 'marketing_event_screen_view_welcome_screen_3',
      params: { id: 1, added: true },
      level: 'info',
    });
    expect(seen[1]).toMatchObject({
      type: 'error',
      event: 'sentry_test_error',
      error: 'text',
      level: 'debug',
    });
    // The first line of a stack is its message, so index 1 is the top frame. It must be the caller
    // of exception, not the service itself.
    expect(seen[1].captureStack?.split('\n')[1]).toContain('AnalyticsService.test');
    // Even reports sent without params get separate objects, so one message can't pick up members
    // written into another.
    expect(seen[2].params).not.toBe(seen[1].params);
  });

  // The provider is found anywhere within the grant type; 'password' and a missing type contain
  // none and fall back to email.
  test.each([
    [true, 'urn:ietf:params:oauth:grant-type:apple:assertion:authorization-code', 'join_with_apple'],
    [false, 'password', 'sign_in_with_email'],
    [false, 'urn:google', 'sign_in_with_google'],
    [true, undefined, 'join_with_email'],
  ])('sign-in (new: %s, %s) is %s', (isNewUser, grantType, expected) => {
    const { service, names } = makeService();
    service.login({}, isNewUser, grantType);
    expect(names()).toEqual([expected]);
  });

  test('messaging events need an e-mail and a user id', () => {
    const { service } = makeService();
    const send = jest.fn();
    service.connectMessaging(send);
    // An empty string is as good as a missing address, so this call and the next, with its null
    // user, send nothing.
    service.iterableEvent({ eventName: 'reviewStarted', email: '', userId: '1' });
    service.iterableEvent({ eventName: 'reviewStarted', email: 'a@b.c', userId: null });
    service.iterableEvent({ eventName: 'reviewStarted', email: 'a@b.c', userId: '1' });
    expect(send.mock.calls).toEqual([
      [{ eventName: 'reviewStarted', email: 'a@b.c', userId: '1', params: {} }],
    ]);
  });
});

test('no shared event name is changed by sending it', () => {
  const { service, names } = makeService();
  // Constants ending in Prefix are left out, since they don't count as complete names here.
  const complete = Object.entries(eventNames).filter(([constant]) => !constant.endsWith('Prefix'));
  for (const [, name] of complete) service.event(name);
  // Names are rewritten to snake case on sending, so each constant must already have the form that
  // this leaves unchanged.
  expect(names()).toEqual(complete.map(([, name]) => name));
});
