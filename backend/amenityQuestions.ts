import type { AnyResource, Place } from './types';

/** The yes-or-no questions that a camper can answer about a place after a stay, by the attribute they fill. */
export const questions: Record<string, [question: string, name: string]> = {
  drinkingWater: ['Is there drinking water?', 'Drinking Water'],
  toilets: ['Are there toilets?', 'Toilets'],
  showers: ['Are there showers?', 'Showers'],
  firesAllowed: ['Are campfires allowed?', 'Fires Allowed'],
  petsAllowed: ['Are pets allowed?', 'Pets Allowed'],
  picnicTable: ['Are there picnic tables?', 'Picnic Tables'],
  trash: ['Can you leave your trash?', 'Trash'],
  wifi: ['Is there wifi?', 'Wifi'],
  electricHookups: ['Are there electric hookups?', 'Electric Hookups'],
  sanitaryDump: ['Is there a dump station?', 'Sanitary Dump'],
  market: ['Is there a camp store?', 'General Store'],
  laundry: ['Is there a laundry?', 'Laundry'],
  firewood: ['Can you get firewood?', 'Firewood Available'],
  phoneService: ['Does your phone have a signal?', 'Phone Service'],
};

/**
 * The questions whose answer for the place is one of the wanted ones: "true", "false" or, not known yet, "null".
 * Without a place all are open.
 */
export function amenityQuestionsOf(
  placeId: string,
  place: Place | undefined,
  wanted: string[],
): AnyResource[] {
  return Object.entries(questions)
    .map(([key, [question, name]], index) => ({
      id: `${Number(placeId) * 100 + index}`,
      type: 'campground-amenities-questions',
      campgroundId: placeId,
      key,
      question,
      name,
      icon: key,
      value: typeof place?.[key] === 'boolean' ? place[key] : null,
    }))
    .filter(({ value }) => wanted.includes(String(value)));
}
