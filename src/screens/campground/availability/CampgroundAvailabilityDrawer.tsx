/*
 * Wraps the two steps of the availability flow in a bottom sheet and picks the one to show by
 * activeStep. All availability data comes in as props and goes on unchanged to the step, which
 * moves the flow through setActiveStep or closeModal. The parent opens and closes the sheet
 * through the ref.
 */
import { type BottomSheetModal, BottomSheetView } from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { Button, View } from '@/components';
import { Backdrop } from '@/components/bottomSheet/Backdrop';
import { ModalSheet } from '@/components/bottomSheet/ModalSheet';
import { useMaxDrawerHeight } from '@/components/datePicker';
import { FrameWidth, useColumn } from '@/components/scroll/column';
import { CampgroundAvailabilityAvailability } from './CampgroundAvailabilityAvailability';
import type { CampgroundAvailability } from './CampgroundAvailabilityContext';
import { CampgroundAvailabilityDatePicker } from './CampgroundAvailabilityDatePicker';

interface Props extends CampgroundAvailability {
  ref: Ref<BottomSheetModal>;
}

/** Asks for the dates of a stay, and tells whether the place can be had. It stands outside the screen. */
export function CampgroundAvailabilityDrawer({ ref, ...availability }: Props) {
  const { activeStep, setActiveStep, closeModal } = availability;
  const maxHeight = useMaxDrawerHeight();
  const column = useColumn();
  // An activeStep of null, the context's default, also gives the date step.
  const Step =
    activeStep === 'Availability' ? CampgroundAvailabilityAvailability : CampgroundAvailabilityDatePicker;
  // The sheet grows with its step up to maxHeight and can't be dragged, so the close button is
  // always drawn over the step. Dismissal sets the step back, so that the next opening starts with
  // the dates.
  return (
    <ModalSheet
      ref={ref}
      enableDynamicSizing
      maxDynamicContentSize={maxHeight}
      enableHandlePanningGesture={false}
      enableContentPanningGesture={false}
      enablePanDownToClose={false}
      handleComponent={null}
      backdropComponent={Backdrop}
      onDismiss={() => setActiveStep('DatePicker')}
      style={{ marginHorizontal: column.margin }}
    >
      <BottomSheetView>
        <View style={{ maxHeight }}>
          <FrameWidth width={column.width}>
            <Step {...availability} />
          </FrameWidth>
          <Button.Close eventID="campgroundAvailabilityBottomSheetCloseX" onPress={closeModal} />
        </View>
      </BottomSheetView>
    </ModalSheet>
  );
}
