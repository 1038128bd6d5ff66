/*
 * Defines the section for a campground's name and place. Which location fields apply depends on
 * whether a point is set: the buttons that set one require that there is none, while map, address
 * and edit button require one. The summary takes street, state and city from the chosen address,
 * but the name and postal code from values of their own.
 */
import type { FormFieldConfig } from '@/components/form';
import type { FormValues } from '@/components/form/types';
import type { AutocompleteResult } from '@/map/search/types';
import type { SectionConfig } from './SectionConfig';
import { ADD_CAMPGROUND_DEPENDS_ON, LOCATION_DEPENDS_ON } from './validations';

/**
 * The address may be absent, null or incomplete, so callers use `?.` and a missing part leaves its
 * row empty. An address with only a city and region fills just those two rows.
 */
const getAddress = ({ addressObject }: FormValues) =>
  addressObject as Partial<AutocompleteResult> | null | undefined;

/** The name-and-location screen draws these five fields itself. */
export const locationGroup: FormFieldConfig = {
  name: 'location',
  type: 'group',
  label: 'Where can we find it?',
  addGutters: true,
  children: [
    { name: 'dropPin', type: 'dropPin', dependsOn: ADD_CAMPGROUND_DEPENDS_ON },
    { name: 'currentLocation', type: 'currentLocation', dependsOn: ADD_CAMPGROUND_DEPENDS_ON },
    { name: 'pinnedMap', type: 'pinnedMap', dependsOn: LOCATION_DEPENDS_ON },
    {
      name: 'address',
      type: 'autoComplete',
      label: 'Campground Address',
      placeholder: 'Search by Address',
      dependsOn: LOCATION_DEPENDS_ON,
    },
    { name: 'editField', type: 'editField', label: 'Location', dependsOn: LOCATION_DEPENDS_ON },
  ],
};

/**
 * `locationGroup` is included here as well as exported, so a change to it affects this sheet and
 * whoever draws the group alone.
 */
export const nameAndLocation: SectionConfig = {
  id: 'nameAndLocation',
  summary: {
    title: 'Name & Location',
    placeholder: '',
    content: [
      { label: 'Campground Name', accessor: ({ name }) => name, numberOfLines: 2 },
      { label: 'Street Address', accessor: (values) => getAddress(values)?.address },
      { label: 'State', accessor: (values) => getAddress(values)?.regionName },
      { label: 'City', accessor: (values) => getAddress(values)?.city },
      { label: 'Postal Code', accessor: ({ postalCode }) => postalCode },
    ],
  },
  formConfig: {
    name: 'nameAndLocation',
    type: 'group',
    label: 'Add Established Camping',
    children: [
      {
        name: 'name',
        type: 'group',
        label: 'What do you call this spot?',
        addGutters: true,
        children: [{ name: 'name', type: 'string', label: 'Campground Name' }],
      },
      locationGroup,
    ],
  },
};
