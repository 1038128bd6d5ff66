export interface AnalyticsMessage {
  type: 'event' | 'error';
  event: string;
  /** The message's own copy: middlewares add their fields to it in place. */
  params: Record<string, unknown>;
  level: string;
  error?: unknown;
  captureStack?: string;
}

export type Next = () => Promise<void>;
export type Middleware = (message: AnalyticsMessage, next: Next) => unknown;

/**
 * Runs a message through middlewares in order. A middleware that fails never stops the message:
 * when it had not called next yet, the rest of the chain runs on its behalf.
 */
export class Pipeline {
  private readonly middlewares: Middleware[];

  constructor(...middlewares: Middleware[]) {
    this.middlewares = middlewares;
  }

  push(...middlewares: Middleware[]) {
    this.middlewares.push(...middlewares);
  }

  execute(message: AnalyticsMessage): Promise<void> {
    let lastStarted = -1;

    const run = async (position: number): Promise<void> => {
      if (position <= lastStarted) throw new Error('next() called multiple times');
      lastStarted = position;
      const middleware = this.middlewares[position];
      if (!middleware) return;

      let hasCalledNext = false;
      const next = () => {
        hasCalledNext = true;
        const rest = run(position + 1);
        // Most middlewares do not wait for the rest, so nobody else would handle its failure.
        rest.catch(() => undefined);
        return rest;
      };
      try {
        await middleware(message, next);
      } catch {
        if (!hasCalledNext) next();
      }
    };

    return run(0);
  }
}
