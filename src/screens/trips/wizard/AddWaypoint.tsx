import { Button, Icon, Text, View } from '@/components';
import { FieldError } from '@/components/form/fields/FieldError';
import { Select } from '@/components/form/fields/Select';
import { useForm, useFormValue } from '@/components/form/useForm';
import { type ADD_WAYPOINT_CONFIG, TRIP_SHAPE_ID } from '../constants';
import type { TripValues } from '../types';

interface Props {
  id: string;
  config: typeof ADD_WAYPOINT_CONFIG;
}

type Stops = TripValues['waypoints'];

/** The stops on the way, of which some may not be chosen yet. */
export function AddWaypoint({ id, config }: Props) {
  const { value, setValue, error, registerView } = useForm<Stops>(id);
  const isRoundTrip = useFormValue(TRIP_SHAPE_ID) === true;
  const stops: Stops = value?.length || !isRoundTrip ? (value ?? []) : [null];

  const replace = (position: number, place: Stops[number]) =>
    setValue(stops.map((stop, index) => (index === position ? place : stop)));
  const remove = (position: number) => setValue(stops.filter((_, index) => index !== position));

  return (
    <View setRef={registerView}>
      {stops.map((stop, index) => (
        // A slot is its position: empty ones have nothing else.
        <View.Column key={index} marginBottom="medium">
          <Select.Autocomplete
            id={`${id}[${index}]`}
            index={index}
            label={config.label}
            placeholder={config.placeholder}
            headerTitle={`${stop?.name ?? config.name}${stop?.id ? '' : ` ${index + 1}`}`}
            value={stop}
            onSelect={(place) => replace(index, place)}
            onRemoveInput={isRoundTrip && index === 0 ? undefined : () => remove(index)}
          />
          {index === 0 && <FieldError error={error} />}
        </View.Column>
      ))}
      <Button.Unstyled id="addStop" eventID="trip_waypoint_add" onPress={() => setValue([...stops, null])}>
        <View.Row alignItems="center" justifyContent="center" gap="base">
          <Icon icon="plus" size="mediumSmall" tintColor="$colors-interactionPrimary" />
          <Text.CtaButton fontColor="$colors-interactionPrimary">Add a Stop</Text.CtaButton>
        </View.Row>
      </Button.Unstyled>
      <Text.BodySmall textAlign="center" marginTop="base">
        You can add and edit stops on the map once your trip is built.
      </Text.BodySmall>
    </View>
  );
}
