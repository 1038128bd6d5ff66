import { View } from '@/components';
import { FormBoxedCheckbox, FormInput, FormSelect } from '@/components/form';
import { useFormValue } from '@/components/form/useForm';
import { CardChoice } from '../CardChoice';
import { VEHICLE_FUEL_TYPE_OPTIONS, VEHICLE_TYPE_ID } from '../options';
import { StepTitle } from '../StepTitle';

const vehicleQuestion = 'What kind of vehicle are you driving?';
const vehicles = [
  { value: 'car', title: 'Car, Truck, or Van', icon: 'tripCar' },
  { value: 'rv', title: 'RV or Motorhome', icon: 'tripRv' },
  { value: 'motorcycle', title: 'Motorcycle', icon: 'tripMotorcycle' },
] as const;

const trailerQuestion = 'Are you towing a trailer?';
const yesOrNo = [
  { value: true, title: 'Yes' },
  { value: false, title: 'No' },
];

export function VehicleDetails() {
  const hasTrailer = useFormValue('vehicle.trailer') === true;
  return (
    <>
      <StepTitle isFirst>{vehicleQuestion}</StepTitle>
      <CardChoice id={VEHICLE_TYPE_ID} label={vehicleQuestion} options={[...vehicles]} />
      <View.Column gap="mediumSmall">
        <FormInput id="vehicle.mpg" label="Average MPG" keyboardType="numeric" />
        <FormSelect
          id="vehicle.fuelType"
          label="Fuel Type"
          headerTitle="Fuel Type"
          eventID="vehicle_fuel_type"
          options={VEHICLE_FUEL_TYPE_OPTIONS}
        />
      </View.Column>
      <StepTitle>{trailerQuestion}</StepTitle>
      <CardChoice isRow id="vehicle.trailer" label={trailerQuestion} options={yesOrNo} />
      {hasTrailer && (
        <View.Column gap="mediumSmall" marginBottom="medium">
          <FormInput id="vehicle.trailerLength" label="Trailer Length" />
          <FormInput id="vehicle.trailerHeight" label="Trailer Height" />
        </View.Column>
      )}
      <FormBoxedCheckbox id="vehicle.saveVehicle" label="Remember my vehicle details for future trips" />
    </>
  );
}
