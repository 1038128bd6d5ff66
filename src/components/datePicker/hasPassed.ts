import { format } from 'date-fns/format';
import { DATE_FORMAT } from './constants';

/** Whether a chosen day is over: an app that is left open still holds those of yesterday. */
export const hasPassed = (day: string | null | undefined): boolean =>
  Boolean(day && day < format(new Date(), DATE_FORMAT));
