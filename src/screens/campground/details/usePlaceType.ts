import { useContext } from 'react';
import { CampgroundDetailsStackContext } from './CampgroundDetailsStackContext';
import { useCampground } from './useCampground';

const stationTypes = ['water_station', 'dump_station'];

export const isStationType = (locationType: unknown) => stationTypes.includes(String(locationType));

/** What kind of page this is: stations and overnight parking lack much of what a campground has. */
export function usePlaceType() {
  const { locationType } = useContext(CampgroundDetailsStackContext);
  const { category } = useCampground();
  return {
    locationType,
    isStation: isStationType(locationType),
    isOvernight: category === 'overnight_parking',
  };
}
