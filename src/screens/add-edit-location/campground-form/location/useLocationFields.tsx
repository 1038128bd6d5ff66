/*
 * Supplies the renderers for the five location field types of the campground form, with every
 * change of the point going through `useCampgroundPoint`. Three of them are buttons drawn by
 * `LocationAction`, and the other two hand over to `PinnedMap` and `AddressField`. Drop a Pin, the
 * map and the edit button all lead to the same `openDropPin`.
 */
import { useMemo } from 'react';
import { ActionButton, type ActionButtonProps, standardsParser, useLatestCallback, View } from '@/components';
import type { FieldTypes } from '@/components/form';
import { AddressField } from './AddressField';
import { PinnedMap } from './PinnedMap';
import { useCampgroundPoint } from './useCampgroundPoint';

/**
 * Takes `isRaised` out of the props so that the rest can be spread onto the button. When set, a
 * negative top margin pulls the row up towards what stands above it.
 */
function LocationAction({ isRaised, ...props }: ActionButtonProps & { isRaised?: boolean }) {
  return (
    <View.Row
      marginHorizontal="mediumLarge"
      style={isRaised && { marginTop: -standardsParser('base', true) }}
    >
      <View.Column marginRight="small">
        <ActionButton id="dropPin" size="largeSmall" {...props} />
      </View.Column>
    </View.Row>
  );
}

/** The fields of the location group, by type. */
export function useLocationFields(): FieldTypes {
  const point = useCampgroundPoint();
  const openDropPin = useLatestCallback(point.openDropPin);
  const takeCurrentLocation = useLatestCallback(point.takeCurrentLocation);
  const pickAddress = useLatestCallback(point.pickAddress);
  // `point` is no dependency, so a renderer that read from it directly would keep an old value. Go
  // through the callbacks listed below instead.
  return useMemo(
    () => ({
      dropPin: () => (
        <LocationAction
          icon="locationPin"
          label="Drop a Pin"
          labelStyle="ctaButton"
          eventID="campground_form_drop_pin"
          onPress={openDropPin}
        />
      ),
      currentLocation: () => (
        <LocationAction
          icon="locationArrow"
          label="Use My Current Location"
          labelStyle="ctaButton"
          eventID="campground_form_current_location"
          testID="campground_form_current_location"
          onPress={takeCurrentLocation}
        />
      ),
      pinnedMap: () => <PinnedMap onPress={openDropPin} />,
      autoComplete: ({ label }) => <AddressField label={label} onPick={pickAddress} />,
      // With the label "Location" the button reads "Edit Location".
      editField: ({ label }) => (
        <LocationAction
          isRaised
          icon="edit"
          label={`Edit ${label}`}
          labelStyle="ctaAction"
          eventID="campground_form_edit_location"
          testID="campground_form_edit_location"
          onPress={openDropPin}
        />
      ),
    }),
    [openDropPin, takeCurrentLocation, pickAddress],
  );
}
