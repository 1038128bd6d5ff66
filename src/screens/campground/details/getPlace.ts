import { getCampground, getDumpStation, getWaterStation } from '@/actions/fetch';

const stations: Record<string, typeof getCampground | undefined> = {
  water_station: getWaterStation,
  dump_station: getDumpStation,
};

/** Anything but a station is a campground. */
export const getPlace = (id: string, locationType = '') => (stations[locationType] ?? getCampground)(id);
