import type { ViewStyle } from 'react-native';
import type { DateRange } from './getNextRange';

export type SelectedStatus = 'selected' | 'selectedStart' | 'selectedEnd' | 'selectedBetween';

/** What a day is to the chosen stay. */
export function selectedStatus({
  dateString,
  startDate,
  endDate,
}: DateRange & { dateString?: string }): SelectedStatus | undefined {
  if (!dateString) return undefined;
  if (!startDate || !endDate)
    return dateString === startDate || dateString === endDate ? 'selected' : undefined;
  if (dateString === startDate) return 'selectedStart';
  if (dateString === endDate) return 'selectedEnd';
  return dateString > startDate && dateString < endDate ? 'selectedBetween' : undefined;
}

/** The shape of the band behind a chosen day. Those of neighbours meet: a stay is one piece. */
export function selectedStyle(status: SelectedStatus | undefined, height: number): ViewStyle | undefined {
  if (!status) return undefined;
  const left = status === 'selected' || status === 'selectedStart' ? height / 2 : 0;
  const right = status === 'selected' || status === 'selectedEnd' ? height / 2 : 0;
  return {
    height,
    borderTopLeftRadius: left,
    borderBottomLeftRadius: left,
    borderTopRightRadius: right,
    borderBottomRightRadius: right,
  };
}
