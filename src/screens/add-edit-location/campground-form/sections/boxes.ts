/*
 * Builds the two sections made of checkable boxes: the ways in, and the kinds of accommodation.
 * One list of boxes feeds both the sheet's fields and, through `toRow`, the summary, so the two
 * can't drift apart. The accommodations depend on the category, whereas the access section is a
 * constant.
 */
import type { FormFieldConfig } from '@/components/form';
import type { IconKey } from '@/components/icon';
import type { CampgroundCategory } from '../categories';
import { yesNoRow } from './accessors';
import type { SectionConfig } from './SectionConfig';
import { ACCESS_TYPES_VALIDATIONS } from './validations';

/**
 * `name` is also the key under which the choice is stored in the form's values, so the validations
 * and summary rows have to use the same one.
 */
const box = (name: string, label: string, icon: IconKey, description?: string): FormFieldConfig => ({
  name,
  type: 'boxedSelect',
  label,
  icon,
  description,
  default: false,
});

/**
 * A field's label is optional in its type, hence the empty fallback for a row, which needs one.
 */
const toRow = ({ name, label = '' }: FormFieldConfig) => yesNoRow(label, name);

const selectAll = (children: FormFieldConfig[]): FormFieldConfig => ({
  name: 'section',
  type: 'group',
  label: 'Select all that apply.',
  children,
});

const accessBoxes = [
  box('accessDrive', 'Drive In', 'driveIn', 'Park next to your campsite'),
  box('accessWalk', 'Walk In', 'walkIn', 'Park in a lot, walk to your campsite.'),
  box('accessHike', 'Hike In', 'hikeIn', 'Backcountry campsites'),
  box('accessBoat', 'Boat In', 'boatIn', 'Accessible by watercraft'),
];

export const accessTypes: SectionConfig = {
  id: 'access',
  summary: {
    title: 'Access',
    placeholder: 'How many different ways in are there?',
    content: accessBoxes.map(toRow),
  },
  formConfig: {
    name: 'accessTypes',
    type: 'group',
    label: 'Access Types',
    constraints: ACCESS_TYPES_VALIDATIONS,
    showErrorsAsPrompt: true,
    children: [selectAll(accessBoxes)],
  },
};

/**
 * These three are named because the dispersed list picks them out of the full list below.
 */
const tent = box('accommodationTent', 'Tent', 'tent');
const group = box('accommodationGroup', 'Group', 'group');
const rv = box('accommodationRv', 'RV', 'rv');
const accommodationBoxes = [
  tent,
  box('accommodationTentCabin', 'Tent Cabin', 'tentCabin'),
  box('accommodationCabin', 'Cabin', 'cabin'),
  group,
  rv,
  box('accommodationYurt', 'Yurt', 'yurt'),
];

/**
 * `boxes` makes the summary rows and `children` the sheet. They are separate because the sheet may
 * wrap the boxes in a titled group.
 */
const getAccommodations = (boxes: FormFieldConfig[], children: FormFieldConfig[]): SectionConfig => ({
  id: 'accommodations',
  summary: {
    title: 'Accommodations',
    placeholder: 'Let us know how many different ways there are to camp at this campground.',
    content: boxes.map(toRow),
  },
  formConfig: { name: 'accommodations', type: 'group', label: 'Accommodations', children },
});

/**
 * Parking gets null, meaning that the section isn't asked. Dispersed places get three boxes placed
 * directly in the sheet, without the "Select all that apply." group that holds the six of an
 * established campground.
 */
export function accommodationsSection(category: CampgroundCategory): SectionConfig | null {
  if (category === 'parking') return null;
  if (category !== 'dispersed') return getAccommodations(accommodationBoxes, [selectAll(accommodationBoxes)]);
  const boxes = [tent, group, rv];
  return getAccommodations(boxes, boxes);
}
