import type { Campground } from '@/store/models/resources';
import { getMonthDay } from '../details/season';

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
