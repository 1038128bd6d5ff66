/*
 * Builds the section for description, directions, campsite count and age limit. Parking gets a
 * short version with description and directions; the other categories share the full one. Both are
 * put together by `getSection`, so id, titles and constraints are the same for either.
 */
import type { FormFieldConfig } from '@/components/form';
import type { CampgroundCategory } from '../categories';
import { valueRow, yesNoRow } from './accessors';
import type { SectionConfig, SummaryRow } from './SectionConfig';
import { GENERAL_INFO_VALIDATIONS } from './validations';

/**
 * Wraps fields in a titled group, so that the label can ask the question while the field inside
 * keeps a short label of its own.
 */
const group = (name: string, label: string, ...children: FormFieldConfig[]): FormFieldConfig => ({
  name,
  type: 'group',
  label,
  children,
});

/**
 * This row and the next are used by both versions of the section.
 */
const description: SummaryRow = valueRow('Description', 'description');
const directions: SummaryRow = valueRow('Directions', 'directions');

/**
 * Group and field share a name here, as they do for the count, directions and age. The summary and
 * the validations refer to the field's value.
 */
const descriptionGroup = group(
  'description',
  'Provide a description of this campground. This is not a campground review',
  { name: 'description', type: 'text', label: 'Campground Description' },
);

/**
 * `GENERAL_INFO_VALIDATIONS` checks this value by its name: it may stay empty, but an entered
 * count has to be above 0.
 */
const campsiteCountGroup = group('campsiteCount', 'How many sites does this campground have?', {
  name: 'campsiteCount',
  type: 'numeric',
  label: 'Campsite Count',
});

const directionsGroup = group(
  'directions',
  'Are there additional directions to help campers find this campground?',
  {
    name: 'directions',
    type: 'text',
    label: 'Directions',
    placeholder:
      'e.g. Stay right of the big oak tree. If you reach Red Rust Bridge you’ve gone too far. Don’t stay out late around this part of the woods.',
  },
);

/**
 * The slider depends on the switch being true, so a switch that was never touched counts as no age
 * limit.
 */
const minimumAgeGroup = group(
  'minimumAge',
  'Does this campground have a minimum age?',
  { name: 'hasAgeLimit', type: 'switch', label: 'This campground has an age limit' },
  {
    name: 'minimumAge',
    type: 'slider',
    label: 'year',
    min: 0,
    max: 65,
    step: 1,
    initValue: 55,
    lowOpacityDependsOn: true,
    dependsOn: { hasAgeLimit: { presence: true, inclusion: [true] } },
  },
);

/** Draws nothing: whoever adds a campground says that it is open. */
const permanentlyClosed: FormFieldConfig = { name: 'permanentlyClosed', type: 'none', default: false };

/**
 * The constraints name `campsiteCount` even for parking, which has no such field. That does no
 * harm, since the rule passes an empty value.
 */
const getSection = (content: SummaryRow[], children: FormFieldConfig[]): SectionConfig => ({
  id: 'general',
  summary: {
    title: 'General',
    placeholder: 'A few things to get out of the way before we go any further.',
    content,
  },
  formConfig: {
    name: 'generalInformation',
    type: 'group',
    label: 'General Information',
    constraints: GENERAL_INFO_VALIDATIONS,
    children,
  },
});

/**
 * Rows and fields are listed separately, so an addition has to be made in both lists. The closed
 * flag has a row although its field draws nothing: false reads "No".
 */
export const generalSection = (category: CampgroundCategory): SectionConfig =>
  category === 'parking'
    ? getSection([description, directions], [descriptionGroup, directionsGroup])
    : getSection(
        [
          description,
          valueRow('Campsite Count', 'campsiteCount'),
          directions,
          yesNoRow('Permanently Closed', 'permanentlyClosed'),
          valueRow('Age Requirements', 'minimumAge'),
        ],
        [descriptionGroup, campsiteCountGroup, directionsGroup, minimumAgeGroup, permanentlyClosed],
      );
