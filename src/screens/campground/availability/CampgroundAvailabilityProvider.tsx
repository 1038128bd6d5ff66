import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback, useMemo, useState } from 'react';
import { useSheetOnDemand } from '@/components/bottomSheet/useSheetOnDemand';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { useSafeRoute } from '@/navigation/useSafeNavigation';
import { getScanPrefill } from '@/screens/alerts/getScanPrefill';
import { useCreateScan } from '@/screens/alerts/useCreateScan';
import { useCampground } from '../details/useCampground';
import {
  type AvailabilityStep,
  type CampgroundAvailability,
  CampgroundAvailabilityContext,
} from './CampgroundAvailabilityContext';
import { CampgroundAvailabilityDrawer } from './CampgroundAvailabilityDrawer';
import { useStayAvailability } from './useStayAvailability';

const CLOSING_MS = 100;

/** Shares the dates of a page and what is known about them, and holds the drawer in which they are chosen. */
export function CampgroundAvailabilityProvider({ children }: { children: ReactNode }) {
  const campground = useCampground();
  const stay = useStayAvailability(campground);
  const [activeStep, setActiveStep] = useState<AvailabilityStep>('DatePicker');
  // The dates may have passed since the page was drawn.
  if (activeStep === 'Availability' && !stay.startDate) setActiveStep('DatePicker');
  const { ref, sheetRef, isWanted, present, dismiss: closeModal } = useSheetOnDemand();
  const route = useSafeRoute();
  const createScan = useCreateScan();

  const show = useCallback(
    (step: AvailabilityStep) => {
      setActiveStep(step);
      present();
    },
    [present],
  );
  // It lies above the whole app and would cover the next screen.
  useFocusEffect(useCallback(() => closeModal, [closeModal]));
  const createAlert = useLatestCallback(() => {
    const { startDate, endDate } = stay;
    createScan({
      createQuarvelAlertParamsOverride: getScanPrefill(campground, { startDate, endDate }),
      fromScreen: route?.name,
    });
  });

  const controls = useMemo(
    () => ({
      activeStep,
      setActiveStep,
      campgroundAvailabilityBottomSheetModalRef: ref,
      showDatePickerDrawer: () => show('DatePicker'),
      showAvailabilityDrawer: () => show('Availability'),
      closeModal,
      navigateToQuarvelAlertScreen() {
        closeModal();
        setTimeout(createAlert, CLOSING_MS);
      },
    }),
    [activeStep, ref, show, closeModal, createAlert],
  );
  const value = useMemo<CampgroundAvailability>(
    () => ({ ...controls, ...stay, campground, reservationUrl: campground.reservationUrl ?? '' }),
    [controls, stay, campground],
  );
  return (
    <CampgroundAvailabilityContext value={value}>
      {children}
      {isWanted && <CampgroundAvailabilityDrawer ref={sheetRef} {...value} />}
    </CampgroundAvailabilityContext>
  );
}
