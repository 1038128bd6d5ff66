import { FormSelect } from '@/components/form';
import { FieldColumn } from '@/components/form/FieldColumn';
import type { LocationMode } from '../../locationTypeOptions';
import { AttributeBoxes } from '../AttributeBoxes';
import { amenitiesByLocationType, vehicleAmenitiesByLocationType } from '../locationAmenities';
import {
  ageRequirements,
  nearbyActivities,
  recreationAmenities,
  siteTypeAccommodations,
  vehicleLengthOptions,
} from '../locationAttributes';
import { Section } from '../Section';

interface Props {
  locationType: LocationMode;
}

export const FormSectionSiteTypes = () => (
  <Section header="Site Type & Accommodations">
    <AttributeBoxes rows={siteTypeAccommodations} />
  </Section>
);

export const FormSectionAgeRequirements = () => (
  <Section header="Age Requirements">
    <FormSelect
      id="minimumAge"
      label="Minimum Age"
      placeholder="Select a minimum age requirement"
      headerTitle="Age Requirements"
      eventID="edit_age_requirements"
      options={ageRequirements}
      keyAccessor="value"
      labelAccessor="name"
    />
  </Section>
);

export const FormSectionAmenities = ({ locationType }: Props) => (
  <Section header="Amenities">
    <AttributeBoxes rows={amenitiesByLocationType[locationType]} />
  </Section>
);

export const FormSectionRvAndTrailers = ({ locationType }: Props) => (
  <Section header="RV and Trailer Features">
    <FieldColumn>
      <FormSelect
        id="maxVehicleLengthFt"
        label="Max Vehicle Length"
        placeholder="Select"
        headerTitle="Max Vehicle Length"
        eventID="edit_vehicle_length"
        options={vehicleLengthOptions}
        keyAccessor="value"
        labelAccessor="name"
      />
    </FieldColumn>
    <AttributeBoxes rows={vehicleAmenitiesByLocationType[locationType]} />
  </Section>
);

export const FormSectionNearbyActivities = () => (
  <Section header="Nearby Activities">
    <AttributeBoxes rows={nearbyActivities} />
  </Section>
);

export const FormSectionRecreationAmenities = () => (
  <Section header="Recreation Amenities">
    <AttributeBoxes rows={recreationAmenities} />
  </Section>
);
