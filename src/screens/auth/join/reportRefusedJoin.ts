import type { FormErrors } from '@/components/form/validation/types';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { accountSignUpErrorEvent } from '@/services/analytics/eventNames';

const quoteAll = (texts: (string | undefined)[]) => texts.map((text) => `"${text}"`).join(', ');

/** Tells which rules of the form keep people from joining. */
export const reportRefusedJoin = (errors: FormErrors) =>
  AnalyticsService.event(accountSignUpErrorEvent, {
    errorSource: 'Client side',
    errorType: quoteAll(Object.values(errors).map((messages) => messages?.[0])),
    validationErrors: quoteAll(Object.keys(errors)),
  });
