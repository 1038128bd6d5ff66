import { Text, View } from '@/components';
import { useAppSelector } from '@/store/react';
import { selectDisplayedReservation } from '../displayedReservation';
import { getWizardSteps } from '../getWizardSteps';
import { getDetailGroups } from './getDetailGroups';
import { ReservationDetailSection } from './ReservationDetailSection';

/** What has been entered, each group with the way back to its step. */
export function EnteredDetails({ goToStep }: { goToStep(stepIndex: number): void }) {
  const reservation = useAppSelector(selectDisplayedReservation);
  const { cancellationTitle, cancellationDescription } = reservation ?? {};
  const goTo = (stepName: string) => {
    const stepIndex = getWizardSteps(reservation).findIndex(({ name }) => name === stepName);
    if (stepIndex >= 0) goToStep(stepIndex);
  };
  return (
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
  );
}
