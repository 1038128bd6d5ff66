import type { RecordLink } from '../quarvelAlertsSlice';

/** The stay that a campground's page was looked at for; either day may be missing. */
export interface SelectedDates {
  startDate?: string | null;
  endDate?: string | null;
}

export interface WizardCampground extends Partial<RecordLink> {
  name?: string | null;
  region?: string | null;
  latitude?: number | string | null;
  longitude?: number | string | null;
}

export interface PrefilledValues {
  searchLocation?: Partial<RecordLink>;
  selectedDates?: SelectedDates;
}

/** What the alert wizard is opened with; each of its steps is given the same again. */
export interface WizardParams {
  stepIndex?: number;
  /** The alert to change; the empty text means a new one. */
  editScanId?: string;
  /** The alert to begin a new one from. */
  copyScanId?: string;
  prefilledCampground?: WizardCampground;
  /** Go into the wizard's form as each step starts. */
  prefilledValues?: PrefilledValues;
}
