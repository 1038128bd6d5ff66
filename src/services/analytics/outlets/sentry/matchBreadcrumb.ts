import type { SentryBreadcrumb, SentryLevel } from '@/platform/sentry';
import { isDictionary } from '@/utils/guards';

const textOrNothing = (value: unknown) => (typeof value === 'string' ? value : undefined);

/**
 * The breadcrumb that an event leaves by the remotely configured rules. A text matches every event whose name
 * contains it; an object names events and how each is shown. The first rule that matches decides.
 */
export function matchBreadcrumb(
  rules: unknown,
  event: string,
  params: Record<string, unknown>,
): SentryBreadcrumb | undefined {
  if (!Array.isArray(rules)) return undefined;
  for (const rule of rules) {
    if (typeof rule === 'string' && event.includes(rule)) {
      return { category: event, message: event, data: params };
    }
    const settings = isDictionary(rule) && Object.hasOwn(rule, event) ? rule[event] : undefined;
    if (isDictionary(settings)) {
      const level = textOrNothing(settings.level) as SentryLevel | undefined;
      const type = textOrNothing(settings.type);
      return {
        category: textOrNothing(settings.category) ?? event,
        message: textOrNothing(settings.message) ?? event,
        data: { ...params, eventName: event },
        ...(level !== undefined && { level }),
        ...(type !== undefined && { type }),
      };
    }
  }
  return undefined;
}
