import { FormBoxedMultiSelect } from '@/components/form';
import { TRIP_CONSTRAINT_OPTIONS } from '../options';
import { StepTitle } from '../StepTitle';

export const TripFeatures = () => (
  <>
    <StepTitle isFirst>What should we avoid when building your route?</StepTitle>
    <FormBoxedMultiSelect id="trip.constraints" options={TRIP_CONSTRAINT_OPTIONS} />
  </>
);
