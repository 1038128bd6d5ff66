/*
 * Builds the amenities and RV sections, whose fields come from questions in the store instead of a
 * fixed list. Both sheets use the same question options and differ in the field and selector that
 * hold their count. The summary rows are fixed here, and the category only narrows which of them
 * appear.
 */
import { getAmenityQuestions } from '@/actions/fetch';
import type { FormFieldConfig } from '@/components/form';
import { selectCampgroundAmenitiesQuestions } from '@/store/models/selectors';
import {
  selectAmenitiesSheetCount,
  selectAmenitiesSheetToggle,
  selectRVSheetCount,
} from '@/store/ui/uiSelectors';
import type { CampgroundCategory } from '../categories';
import { answerRow } from './accessors';
import type { SectionConfig } from './SectionConfig';

/** The server lists all its questions for this campground. */
export const fetchQuestions = getAmenityQuestions('44');

/** Both sections ask all questions and share the answers. */
const options = {
  selector: selectCampgroundAmenitiesQuestions,
  fetch: fetchQuestions,
  labelAccessor: 'name',
  valueAccessor: 'id',
};

/**
 * `countField` names the form value for this sheet's count, so the two sections need different
 * ones. The label is optional, and the RV sheet goes without.
 */
const questions = (name: string, countField: string, label?: string): FormFieldConfig => ({
  name,
  type: 'questions',
  label,
  options,
  countField,
});

/**
 * The second argument is the key of the answer in the form's values. The labels are more than
 * text: `shownAmenities` picks rows by them.
 */
const amenityRows = [
  answerRow('ADA Access', 'adaAccess'),
  answerRow('Alcohol', 'alcoholAllowed'),
  answerRow('Drinking Water', 'drinkingWater'),
  answerRow('Electric Hookups', 'electricHookups'),
  answerRow('Pets Allowed', 'petsAllowed'),
  answerRow('Firewood', 'firewood'),
  answerRow('Picnic Table', 'picnicTable'),
  answerRow('Reservable', 'reservable'),
  answerRow('Market', 'market'),
  answerRow('Showers', 'showers'),
  answerRow('Toilets', 'toilets'),
  answerRow('Trash', 'trash'),
  answerRow('Wifi', 'wifi'),
];

/**
 * Undefined means no limit, so all rows are shown. The entries have to match the row labels
 * exactly; after renaming a label in only one place, its row would silently vanish from that
 * category.
 */
const shownAmenities: Record<CampgroundCategory, string[] | undefined> = {
  established: undefined,
  dispersed: ['Drinking Water'],
  parking: ['Drinking Water', 'Electric Hookups', 'Market', 'Showers', 'Toilets', 'Trash'],
};

/**
 * Filtering keeps the order of `amenityRows`, whatever the order in `shownAmenities`. Of the 13
 * rows, dispersed places show 1 and parking 6. The sheet's configuration is the same for each
 * category.
 */
export function amenitiesSection(category: CampgroundCategory): SectionConfig {
  const shown = shownAmenities[category];
  return {
    id: 'amenities',
    summary: {
      title: 'Amenities',
      placeholder: 'Does the campground offer features like potable water and restrooms?',
      content: amenityRows.filter(({ label }) => !shown || shown.includes(label)),
    },
    formConfig: {
      name: 'amenities',
      type: 'group',
      label: 'Add Amenities',
      toggleSelector: selectAmenitiesSheetToggle,
      countSelector: selectAmenitiesSheetCount,
      children: [questions('amenities', 'amenitiesSheetCount', "You're the expert")],
    },
  };
}

/**
 * These keys are read like the amenity answers, so an unanswered question leaves its row empty.
 */
const rvRows = [
  answerRow('Sanitary Dump', 'sanitaryDump'),
  answerRow('Sewer Hookups', 'sewerHookups'),
  answerRow('Water Hookups', 'waterHookups'),
  answerRow('Electric Amperage', 'electricAmperage'),
];

/**
 * A dispersed place has no summary rows here but still gets the section and its sheet. An empty
 * list is thus different from the null that leaves a section out.
 */
export const rvSection = (category: CampgroundCategory): SectionConfig => ({
  id: 'rv',
  summary: {
    title: 'RV & Trailer Features',
    placeholder: 'What kinds of amenities are there for RVs and trailer campers?',
    content: category === 'dispersed' ? [] : rvRows,
  },
  formConfig: {
    name: 'rv',
    type: 'group',
    label: 'Add RV & Trailer Features',
    toggleSelector: selectAmenitiesSheetToggle,
    countSelector: selectRVSheetCount,
    children: [questions('rv', 'rvSheetCount')],
  },
});
