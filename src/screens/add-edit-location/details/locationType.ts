import { useFormValue } from '@/components/form/useForm';
import { locationAddEditMode } from '@/utils/campgrounds';
import { type LocationMode, locationTypeOptions } from '../locationTypeOptions';

/** What kind of place it is. A campground without one of the known categories counts as established. */
export function getLocationType(place: { type?: string; detailedCategory?: string | null }) {
  const mode = locationAddEditMode(place);
  return locationTypeOptions.find(({ value }) => value === mode)?.value ?? 'public';
}

export const isEstablished = (type: LocationMode) => ['public', 'private', 'rv_park'].includes(type);

/** The kind that the form around describes at this moment. */
export const useFormLocationType = () =>
  getLocationType({
    type: useFormValue('type') as string | undefined,
    detailedCategory: useFormValue('detailedCategory') as string | undefined,
  });
