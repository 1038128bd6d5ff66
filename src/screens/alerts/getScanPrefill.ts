import type { SelectedDates, WizardCampground, WizardParams } from './wizard/WizardParams';

/** What the alert wizard opens with when the campground is known, and perhaps the dates: it goes on from its second step. */
export const getScanPrefill = (
  campground: WizardCampground,
  selectedDates?: SelectedDates,
): WizardParams => ({
  stepIndex: 1,
  prefilledCampground: campground,
  prefilledValues: {
    searchLocation: { id: campground.id, type: campground.type },
    ...(selectedDates !== undefined && { selectedDates }),
  },
});
