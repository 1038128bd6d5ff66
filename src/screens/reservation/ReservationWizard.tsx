import { useCallback, useMemo, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { getReservation } from '@/actions/fetch';
import { FormFieldContext } from '@/components/form/FormFieldContext';
import type { FormValues } from '@/components/form/types';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { useAmplitudeEventParams } from '@/services/analytics/tracking/useAmplitudeEventParams';
import type { Reservation } from '@/store/models/resources';
import { useAppDispatch, useAppSelector } from '@/store/react';
import { QuarvelError } from '@/utils/errors';
import { CHECKOUT_NEXT_PRESS_EVENTS, CHECKOUT_STEP_TITLES } from './checkout/checkoutSteps';
import { ReservationCheckout } from './checkout/ReservationCheckout';
import { ReservationDateSite } from './dateSite/ReservationDateSite';
import { selectDisplayedReservationCampground } from './displayedReservation';
import { getWizardSteps } from './getWizardSteps';
import { confirmAndPay } from './payment/confirmAndPay';
import { canChangeStay, saveStay } from './payment/saveStay';
import { renderReservationField } from './renderReservationField';
import { useLeaveGuard } from './useLeaveGuard';
import { useReservationWatch } from './useReservationWatch';
import { DATES_AND_SITE_STEP } from './wizard/getWizardMove';
import { useOneAtATime } from './wizard/useOneAtATime';
import { Wizard } from './wizard/Wizard';
import type { CustomStepProps } from './wizard/WizardProps';

type Step = CustomStepProps['step'];

const getKind = ({ type, children }: Step) => (type === 'group' ? children?.[0]?.type : undefined);
const isCheckout = (step: Step) => getKind(step) === 'summary';
const isDateSite = (step: Step) => getKind(step) === 'date';
const getTitle = (name: string) => CHECKOUT_STEP_TITLES[name] ?? 'Reservation';

export function ReservationWizard({ reservation }: { reservation: Reservation }) {
  const { id, startDate, endDate } = reservation;
  const dispatch = useAppDispatch();
  const campground = useAppSelector(selectDisplayedReservationCampground);
  const [showDate, setShowDate] = useState(false);
  const [isEndMissing, setIsEndMissing] = useState(false);
  const [rightButtonDisabled, setRightButtonDisabled] = useState(false);
  const scrollViewRef = useRef<ScrollView>(null);
  const seenTotal = useRef('');
  const isSaved = useRef(false);
  const steps = useMemo(() => getWizardSteps(reservation), [reservation]);

  const turns = useOneAtATime();
  useLeaveGuard(id, turns.isRunning);

  const { buildBookingEventParams } = useAmplitudeEventParams(campground);
  const getEventParams = useCallback(
    () => buildBookingEventParams(id, startDate ?? undefined, endDate ?? undefined),
    [buildBookingEventParams, id, startDate, endDate],
  );
  const watchValues = useReservationWatch(getEventParams);

  const save = async (values: FormValues, isLastStep: boolean) => {
    seenTotal.current = String(reservation.total);
    isSaved.current = false;
    const stay = { ...reservation, ...values };
    if (stay.startDate && !stay.endDate) {
      setIsEndMissing(true);
      throw new QuarvelError('The stay has no end');
    }
    const saved = await dispatch(saveStay(reservation, values, isLastStep));
    if (!saved) return undefined;
    isSaved.current = true;
    dispatch(getReservation(id));
    return getWizardSteps(saved);
  };

  const onNextPress = (stepIndex: number) => {
    // Together with the change of step: the sites of the old dates must not show, and take a choice, in between.
    if (isSaved.current) setShowDate(false);
    const event = CHECKOUT_NEXT_PRESS_EVENTS[steps[stepIndex]?.name];
    if (event) AnalyticsService.event(event, getEventParams());
  };

  const renderCustomStep = ({ step, bottomActionHeight, goToStep }: CustomStepProps) => {
    if (isCheckout(step)) {
      return (
        <ReservationCheckout
          bottomPadding={bottomActionHeight}
          goToStep={goToStep}
          scrollViewRef={scrollViewRef}
          setRightButtonDisabled={setRightButtonDisabled}
        />
      );
    }
    if (!isDateSite(step)) return undefined;
    return (
      <ReservationDateSite
        bottomPadding={bottomActionHeight}
        reservation={reservation}
        step={step}
        showDate={showDate}
        setShowDate={setShowDate}
        isEndMissing={isEndMissing}
        campground={campground}
      />
    );
  };

  return (
    <FormFieldContext value={renderReservationField}>
      <Wizard
        steps={steps}
        initialValues={reservation}
        authRequiredStepIndex={steps.findIndex(({ name }) => name === DATES_AND_SITE_STEP) + 1}
        formSubmitUrl={`PATCH-reservations/${id}`}
        headerTitle={getTitle}
        hideTitlesFromGroups
        updateSteps={save}
        watchValues={watchValues}
        onNextPress={onNextPress}
        canGoBack={() => dispatch(canChangeStay(id))}
        onSubmit={({ address }) => dispatch(confirmAndPay(seenTotal.current, address, turns.run))}
        renderCustomStep={renderCustomStep}
        skipValidation={(step) => showDate && isDateSite(step)}
        rightDisabled={(step) => rightButtonDisabled && isCheckout(step)}
        turns={turns}
      />
    </FormFieldContext>
  );
}
