import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { createContext, type RefObject } from 'react';
import type { PlaceDetails } from '../details/useCampground';

export type AvailabilityStep = 'DatePicker' | 'Availability';

export interface StayDates {
  /** Calendar dates as text; a cleared departure is the empty text. */
  startDate: string | null;
  endDate: string | null;
}

export interface CampgroundAvailability extends StayDates {
  /** Not set as long as nobody can tell. */
  isAvailable?: boolean;
  /** Kinds of site that can be booked for the dates; not set when the server didn't say. */
  numberOfSitesAvailable?: number;
  loadingSitesAvailable: boolean;
  activeStep: AvailabilityStep | null;
  setActiveStep(step: AvailabilityStep): void;
  campgroundAvailabilityBottomSheetModalRef: RefObject<BottomSheetModal | null> | null;
  reservationUrl: string;
  campground: PlaceDetails | null;
  updateDates(dates: StayDates): void;
  showDatePickerDrawer(): void;
  showAvailabilityDrawer(): void;
  closeModal(): void;
  navigateToQuarvelAlertScreen(): void;
}

const doNothing = () => undefined;

/** Whether the place of this page can be had for the chosen dates, and the drawer that tells. */
export const CampgroundAvailabilityContext = createContext<CampgroundAvailability>({
  startDate: null,
  endDate: null,
  numberOfSitesAvailable: 0,
  loadingSitesAvailable: false,
  activeStep: null,
  setActiveStep: doNothing,
  campgroundAvailabilityBottomSheetModalRef: null,
  reservationUrl: '',
  campground: null,
  updateDates: doNothing,
  showDatePickerDrawer: doNothing,
  showAvailabilityDrawer: doNothing,
  closeModal: doNothing,
  navigateToQuarvelAlertScreen: doNothing,
});
