/*
 * Shows the form that turns a point on the map into a stop of the displayed trip. The coordinates
 * arrive as route parameters and go into the initial values, so they are submitted together with
 * the name and the kind. On submit, buildCustomStop works out the order from the current stops,
 * and returnToTrip hands the result to the trip's map as an 'add' action. Nothing is saved here.
 */
import { Text, useInsetsPadding, View } from '@/components';
import {
  Form,
  FormButton,
  FormCheckbox,
  FormContainer,
  FormHeaderTypes,
  FormInput,
  FormRadioButtonGroup,
} from '@/components/form';
import { CUSTOM_STOP_VALIDATION } from '@/components/form/validation/ruleSets';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useAppSelector } from '@/store/react';
import { returnToTrip } from '../helpers/returnToTrip';
import { selectDisplayedTrip, selectWaypointsForDisplayedTrip } from '../state/displayedTrip';
import { buildCustomStop } from './buildCustomStop';

/**
 * The form starts with 'residential_address', so that value has to stay in this list for a button
 * to be selected at first.
 */
const stopTypes = [
  { label: 'Residential Address', value: 'residential_address' },
  { label: 'Campground', value: 'campground' },
  { label: 'Dispersed Camping', value: 'dispersed_camping' },
  { label: 'Overnight Parking', value: 'overnight' },
  { label: 'Other', value: 'other' },
];

/** Name and kind of a custom stop. */
export function AddCustomStop() {
  const { latitude, longitude } = useRouteParams<'AddCustomStop'>();
  const trip = useAppSelector(selectDisplayedTrip);
  // Used for a last stop: buildCustomStop reads the order of the final entry, so the list has to
  // be sorted.
  const stops = useAppSelector(selectWaypointsForDisplayedTrip);
  const { bottom } = useInsetsPadding();
  // The type, the trip and the coordinates have no field in the form below. On a round trip the
  // box for the last stop isn't drawn, so isTerminalStop stays undefined and the stop gets no
  // order here.
  const initialValues = {
    type: 'waypoints',
    tripId: trip?.id,
    latitude,
    longitude,
    waypointType: 'residential_address',
  };
  return (
    <Form
      headerType={FormHeaderTypes.Modal}
      initialValues={initialValues}
      validations={CUSTOM_STOP_VALIDATION}
      onSubmit={(values) =>
        returnToTrip({ tripAction: 'add', tripActionTarget: buildCustomStop(values, stops) })
      }
    >
      <FormContainer headerTitle="Add Stop" contentContainerStyle={{ paddingBottom: bottom }}>
        <View.Column gap="medium" paddingVertical="mediumLarge">
          <Text.TitleSmall textAlign="left">Stop Name</Text.TitleSmall>
          <FormInput id="name" label="Name" placeholder="Name your stop" />
          <Text.TitleSmall textAlign="left">Stop Type</Text.TitleSmall>
          <FormRadioButtonGroup.SpaceBetween id="waypointType" options={stopTypes} canError={false} />
          {!trip?.roundTrip && (
            <FormCheckbox.SpaceBetween id="isTerminalStop">
              <View.Column flex marginRight="medium">
                <FormCheckbox.Label label="Make this stop the Last Stop on My Trip" />
              </View.Column>
              <FormCheckbox.CheckboxIcon />
            </FormCheckbox.SpaceBetween>
          )}
          <FormButton label="Add Stop" id="add_custom_stop" eventID="add_custom_stop" />
        </View.Column>
      </FormContainer>
    </Form>
  );
}
