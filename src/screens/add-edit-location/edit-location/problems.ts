import type { LocationMode } from '../locationTypeOptions';

const notOfItsType: Record<LocationMode, string> = {
  dump: 'This is not a dump station',
  water: 'This is not a water station',
  dispersed: 'This is not free dispersed camping',
  public: 'This is not a public campground',
  private: 'This is not a private campground',
  rv_park: 'This is not an RV park',
  overnight_parking: 'This is not overnight parking',
};

/** What can be wrong with a listing. The type's own line is its own value. */
export function getProblems(locationType = '') {
  const ownProblem = Object.hasOwn(notOfItsType, locationType)
    ? notOfItsType[locationType as LocationMode]
    : 'This location is miscategorized';
  return [
    { label: 'None', value: '' },
    { label: 'This location is closed', value: 'Closed' },
    { label: 'This location is a duplicate', value: 'Duplicate' },
    { label: ownProblem, value: ownProblem },
    { label: 'Other', value: 'Other' },
  ];
}
