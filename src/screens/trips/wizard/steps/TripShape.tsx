import { View } from '@/components';
import { FormSelect } from '@/components/form';
import { useFormValue } from '@/components/form/useForm';
import { useAppSelector } from '@/store/react';
import { selectDisplayedTripId } from '@/store/ui/uiSelectors';
import { ADD_WAYPOINT_CONFIG, TRIP_SHAPE_ID, WAYPOINT_PLACEHOLDER } from '../../constants';
import { AddWaypoint } from '../AddWaypoint';
import { CardChoice } from '../CardChoice';
import { StepTitle } from '../StepTitle';

const question = 'Pick a trip shape.';

const shapes = [
  { value: false, title: 'One Way' },
  { value: true, title: 'Round Trip' },
];

const PlaceField = ({ id, label }: { id: string; label: string }) => (
  <FormSelect.Autocomplete
    id={id}
    label={label}
    headerTitle={label}
    placeholder={WAYPOINT_PLACEHOLDER}
    endpoint="unified"
    includeAddresses
  />
);

export function TripShape() {
  // The shape of a trip that is there can't be changed.
  const isNew = !useAppSelector(selectDisplayedTripId);
  const isRoundTrip = useFormValue(TRIP_SHAPE_ID) === true;
  return (
    <>
      {isNew && (
        <>
          <StepTitle isFirst>{question}</StepTitle>
          <CardChoice isRow id={TRIP_SHAPE_ID} label={question} options={shapes} />
        </>
      )}
      {isRoundTrip ? (
        <>
          <StepTitle>Add a start & end location and at least one waypoint.</StepTitle>
          <PlaceField id="waypoint.start" label="Start & End Location" />
        </>
      ) : (
        <>
          <StepTitle>Add a start location and a destination.</StepTitle>
          <View.Column gap="mediumSmall">
            <PlaceField id="waypoint.start" label="Start Location" />
            <PlaceField id="waypoint.destination" label="Destination" />
          </View.Column>
        </>
      )}
      <StepTitle>Where do you want to stop along the way?</StepTitle>
      <AddWaypoint id="waypoints" config={ADD_WAYPOINT_CONFIG} />
    </>
  );
}
