import { Button, readableColumn, Text, View } from '@/components';
import { useAppDispatch } from '@/store/react';
import { updateTripUI } from '../state/updateTripUI';

interface Props {
  isOwner: boolean;
  /** Uncovers the map. */
  dismissList(): void;
}

/** In the place of the stops of a trip that has none. */
export function NoStops({ isOwner, dismissList }: Props) {
  const dispatch = useAppDispatch();
  const addStop = () => {
    dismissList();
    dispatch(updateTripUI({ activeMode: 'addStop' }));
  };
  return (
    <View.Column gap="mediumLarge" padding="mediumLarge" style={readableColumn}>
      <Text.Body textAlign="center">This trip has no stops yet.</Text.Body>
      {isOwner && (
        <Button.Primary fullWidth eventID="trip_first_stop" onPress={addStop}>
          <Text.CtaButton fontColor="$colors-baseWhite">Add a Stop</Text.CtaButton>
        </Button.Primary>
      )}
    </View.Column>
  );
}
