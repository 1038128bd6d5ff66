import { type RefObject, useLayoutEffect } from 'react';
import type { ScrollView as PlatformScrollView } from 'react-native';
import { getReservationItems } from '@/actions/fetch';
import { ScrollView, Text, useInsets, useMountEffect, View } from '@/components';
import { useFormActions } from '@/components/form/useForm';
import { useHeaderHidden } from '@/navigation/headers';
import { cardPayment } from '@/platform/stripe';
import { useAppDispatch, useAppSelector } from '@/store/react';
import {
  selectDisplayedReservation,
  selectReservationItemsByDisplayedReservationId,
} from '../displayedReservation';
import { getWizardSteps } from '../getWizardSteps';
import { CardSection } from './CardSection';
import { CHECKOUT_STEP_TITLES } from './checkoutSteps';
import { getChargeRows } from './getChargeRows';
import { getDetailGroups } from './getDetailGroups';
import { ReservationDetailSection } from './ReservationDetailSection';
import { ReservationRow } from './ReservationRow';
import { TotalRow } from './TotalRow';
import { useReservationAlert } from './useReservationAlert';

const { CardFormContainer } = cardPayment;

interface ReservationCheckoutProps {
  reservationId: string;
  /** Height of the bar that covers the end of the step. */
  bottomPadding: number;
  goToStep(stepIndex: number): void;
  scrollViewRef: RefObject<PlatformScrollView | null>;
  setRightButtonDisabled?(isDisabled: boolean): void;
}

/** What is to be paid, the card, and what has been entered. The wizard's button pays. */
export function ReservationCheckout({
  reservationId,
  bottomPadding,
  goToStep,
  scrollViewRef,
  setRightButtonDisabled,
}: ReservationCheckoutProps) {
  const dispatch = useAppDispatch();
  const { header } = useInsets();
  const { setHeaderOptions, onScroll } = useFormActions();
  const { showFeeAlert } = useReservationAlert();
  const reservation = useAppSelector(selectDisplayedReservation);
  const items = useAppSelector(selectReservationItemsByDisplayedReservationId);
  useHeaderHidden(true);
  useLayoutEffect(() => {
    setRightButtonDisabled?.(true);
    setHeaderOptions?.({ title: CHECKOUT_STEP_TITLES.checkout, hideShadow: false });
  }, [setRightButtonDisabled, setHeaderOptions]);
  useMountEffect(() => void dispatch(getReservationItems(reservationId)));

  const goTo = (stepName: string) => {
    const stepIndex = getWizardSteps(reservation).findIndex(({ name }) => name === stepName);
    if (stepIndex >= 0) goToStep(stepIndex);
  };
  const { campgroundInfo, total, cancellationTitle, cancellationDescription } = reservation ?? {};
  return (
    <CardFormContainer>
      <ScrollView
        isAnimated
        isKeyboardAvoiding
        keyboardShouldPersistTaps="handled"
        scrollViewRef={scrollViewRef}
        onScroll={onScroll}
        topColor="$colors-baseNeutral"
        contentContainerStyle={{ paddingBottom: bottomPadding }}
      >
        <View.Column padding="mediumLarge" backgroundColor="$colors-baseNeutral">
          <View style={{ height: header }} />
          <Text.Title textAlign="left" marginBottom="medium">
            {campgroundInfo?.name}
          </Text.Title>
          {getChargeRows(items).map((row) => (
            <ReservationRow
              key={row.id}
              row={row}
              infoPress={row.category === 'booking_fee' ? showFeeAlert : undefined}
            />
          ))}
          <View.Divider backgroundColor="$colors-baseGray" marginVertical="base" />
          <TotalRow total={total} />
        </View.Column>
        <View.Column backgroundColor="$colors-baseWhite">
          <CardSection onComplete={() => setRightButtonDisabled?.(false)} />
          <View.Column marginHorizontal="mediumLarge" marginBottom="mediumLarge">
            <Text.BodyBold>reservation details</Text.BodyBold>
            {getDetailGroups(reservation ?? {}).map(({ stepName, ...group }) => (
              <View key={group.title}>
                <ReservationDetailSection {...group} onPress={() => goTo(stepName)} />
                <View.Divider backgroundColor="$colors-baseGrayLight" />
              </View>
            ))}
            {cancellationDescription ? (
              <View.Column marginTop="medium">
                <Text.BodyBold>{`Cancellation: ${cancellationTitle ?? ''}`}</Text.BodyBold>
                <Text.BodySmall fontColor="$colors-baseGray">{cancellationDescription}</Text.BodySmall>
              </View.Column>
            ) : null}
          </View.Column>
        </View.Column>
      </ScrollView>
    </CardFormContainer>
  );
}
