import { FormInput } from '@/components/form';
import { useAppSelector } from '@/store/react';
import { TRIP_DISTANCE_ID, TRIP_HOURS_ID } from '../../constants';
import { selectTripWizardUI } from '../../state/tripUISelectors';
import { StepTitle } from '../StepTitle';

export function TripDistance() {
  const isInMiles = useAppSelector((state) => selectTripWizardUI(state)?.trip.distanceMode);
  const field = isInMiles ? { id: TRIP_DISTANCE_ID, label: 'Miles' } : { id: TRIP_HOURS_ID, label: 'Hours' };
  return (
    <>
      <StepTitle isFirst>How far do you want to drive between stops?</StepTitle>
      <FormInput {...field} keyboardType="numeric" />
    </>
  );
}
