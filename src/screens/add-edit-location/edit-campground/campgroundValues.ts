import type { FormValues } from '@/components/form/types';
import type { Campground } from '@/store/models/resources';
import { buildSeasonAttribute, getMonthDay } from '../details/season';

export type FormCampground = Partial<Campground>;

interface Position {
  latitude?: number | null;
  longitude?: number | null;
}

const MIDDLE_OF_THE_COUNTRY = { latitude: 39.8283, longitude: -98.5795 };

/** What the form starts with. A coordinate of 0 stands for none. */
export function toFormValues(campground: FormCampground = {}, device: Position = {}) {
  const getCoordinate = (axis: 'latitude' | 'longitude') =>
    Number(campground[axis]) ? campground[axis] : device[axis] || MIDDLE_OF_THE_COUNTRY[axis];
  const [seasonStartMonth, seasonStartDay] = getMonthDay(campground.seasonStart);
  const [seasonEndMonth, seasonEndDay] = getMonthDay(campground.seasonEnd);
  return {
    ...campground,
    type: 'campgrounds',
    latitude: getCoordinate('latitude'),
    longitude: getCoordinate('longitude'),
    seasonStartMonth,
    seasonStartDay,
    seasonEndMonth,
    seasonEndDay,
  };
}

/**
 * The season as places store it, from the form's months and days. A stored date that these could not show stays
 * as it is until one of them is chosen.
 */
export function getSeason(initial: FormValues, submitted: FormValues) {
  const values = { ...initial, ...submitted };
  const edges = ['seasonStart', 'seasonEnd'].flatMap((edge) => {
    const [month, day] = [values[`${edge}Month`], values[`${edge}Day`]];
    const isUnreadable = Boolean(initial[edge]) && !initial[`${edge}Month`];
    return isUnreadable && !month && !day ? [] : [[edge, buildSeasonAttribute({ month, day })]];
  });
  return Object.fromEntries(edges) as { seasonStart?: string; seasonEnd?: string };
}
