import { clamp as clampDate } from 'date-fns/clamp';
import { format } from 'date-fns/format';
import { getDaysInMonth } from 'date-fns/getDaysInMonth';
import { set } from 'date-fns/set';
import range from 'lodash/range';

export interface WheelColumn {
  name: string;
  labels: string[];
  selected: number;
  /** The date with another entry of this column. */
  choose(index: number): Date;
}

export interface WheelOptions {
  date: Date;
  mode: 'date' | 'time';
  minimumDate: Date;
  maximumDate: Date;
  minuteInterval: number;
}

function getDateColumns({ date, minimumDate, maximumDate }: WheelOptions): WheelColumn[] {
  const bounds = { start: minimumDate, end: maximumDate };
  const shown = clampDate(date, bounds);
  const month = shown.getMonth();
  const choose = (newMonth: number, day: number) => {
    const first = set(shown, { month: newMonth, date: 1 });
    return clampDate(set(first, { date: Math.min(day, getDaysInMonth(first)) }), bounds);
  };
  return [
    {
      name: 'Month',
      labels: range(12).map((index) => format(new Date(2000, index), 'MMMM')),
      selected: month,
      choose: (index) => choose(index, shown.getDate()),
    },
    {
      name: 'Day',
      labels: range(getDaysInMonth(shown)).map((index) => String(index + 1)),
      selected: shown.getDate() - 1,
      choose: (index) => choose(month, index + 1),
    },
  ];
}

function getTimeColumns({ date, minuteInterval }: WheelOptions): WheelColumn[] {
  const hours = date.getHours();
  const half = Math.floor(hours / 12);
  const minutes = Math.floor(date.getMinutes() / minuteInterval) * minuteInterval;
  const choose = (newHours: number, newMinutes = minutes) =>
    set(date, { hours: newHours, minutes: newMinutes, seconds: 0, milliseconds: 0 });
  return [
    {
      name: 'Hour',
      labels: range(12).map((index) => String(index || 12)),
      selected: hours % 12,
      choose: (index) => choose(half * 12 + index),
    },
    {
      name: 'Minute',
      labels: range(0, 60, minuteInterval).map((minute) => String(minute).padStart(2, '0')),
      selected: minutes / minuteInterval,
      choose: (index) => choose(hours, index * minuteInterval),
    },
    {
      name: 'AM or PM',
      labels: ['AM', 'PM'],
      selected: half,
      choose: (index) => choose((hours % 12) + index * 12),
    },
  ];
}

export const getWheelColumns = (options: WheelOptions): WheelColumn[] =>
  options.mode === 'date' ? getDateColumns(options) : getTimeColumns(options);
