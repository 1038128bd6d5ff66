import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { Text } from '@/components';
import type { UserLevel } from '@/store/models/resources';

/** When a level was reached, if that is known. */
export function AchievedDate({ dateEarned }: Pick<UserLevel, 'dateEarned'>) {
  const date = new Date(dateEarned ?? Number.NaN);
  if (!isValid(date)) return null;
  return <Text.BodySmall marginTop="base">{`Achieved: ${format(date, 'MM/dd/yyyy')}`}</Text.BodySmall>;
}
