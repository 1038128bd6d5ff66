import { firebaseAnalytics } from '@/platform/firebaseAnalytics';
import { safeCopy } from '@/utils/safeCopy';
import { snakeCase } from '@/utils/words';
import { type AnalyticsMessage, type Middleware, Pipeline } from './Pipeline';

export type AnalyticsLevel = 'debug' | 'info' | 'warning' | 'error';
export type AnalyticsParams = object;

export interface MessagingEvent {
  eventName: string;
  email?: string | null;
  userId?: string | null;
  params?: AnalyticsParams;
}

export type MessagingEventSender = (event: {
  eventName: string;
  email: string;
  userId: string;
  params: AnalyticsParams;
}) => void;

const PROVIDERS = ['apple', 'facebook', 'google'];

/** The one road by which the app reports what happened and what went wrong. Never throws, never waits. */
export class AnalyticsServiceClass {
  /** Written by the app-analytics outlet when an identity message passes. */
  userId: string | null = null;

  private readonly pipeline = new Pipeline();
  private sendMessagingEvent: MessagingEventSender | undefined;

  constructor() {
    try {
      Promise.resolve(firebaseAnalytics.setAnalyticsCollectionEnabled(true)).catch(() => undefined);
    } catch {
      // Reporting works without this outlet.
    }
  }

  event(name: string, params: AnalyticsParams = {}, level: AnalyticsLevel = 'info') {
    this.send({ type: 'event', event: snakeCase(name), params: copyMembers(params), level });
  }

  exception(name: string, error?: unknown, params: AnalyticsParams = {}, level: AnalyticsLevel = 'error') {
    this.send({
      type: 'error',
      event: snakeCase(name),
      error,
      params: copyMembers(params),
      level,
      captureStack: captureStack(this.exception),
    });
  }

  login(_user: unknown, isNewUser: boolean, grantType = '') {
    const method = PROVIDERS.find((provider) => grantType.includes(provider)) ?? 'email';
    this.event(`${isNewUser ? 'join_with_' : 'sign_in_with_'}${method}`);
  }

  logout() {
    this.event('sign_out');
  }

  /** Straight to the customer-messaging service, past the pipeline. */
  iterableEvent({ eventName, email, userId, params = {} }: MessagingEvent) {
    if (email && userId) this.sendMessagingEvent?.({ eventName, email, userId, params });
  }

  use(middleware: Middleware) {
    this.pipeline.push(middleware);
  }

  /** The messaging service lies above this file, so it hands itself in. */
  connectMessaging(send: MessagingEventSender) {
    this.sendMessagingEvent = send;
  }

  private send(message: AnalyticsMessage) {
    this.pipeline.execute(message).catch(() => undefined);
  }
}

/** The middlewares write into it; a member that can't be read must not fail the caller. */
function copyMembers(params: AnalyticsParams): AnalyticsMessage['params'] {
  try {
    return { ...params };
  } catch {
    return safeCopy(params) as AnalyticsMessage['params'];
  }
}

function captureStack(caller: (...args: never[]) => unknown): string | undefined {
  const capture = new Error('Stack Capture');
  Error.captureStackTrace?.(capture, caller);
  return capture.stack;
}

export const AnalyticsService = new AnalyticsServiceClass();
