import { ActionButton, type IconKey, ScaledStyleSheet, Text, View } from '@/components';
import { useTripActionButtons } from './useTripActionButtons';

const buttons: { id: string; icon: IconKey; label: string }[] = [
  { id: 'addFuel', icon: 'addFuel', label: 'Add Fuel Stop' },
  { id: 'customStop', icon: 'addWaypoint', label: 'Add Custom Stop' },
  { id: 'addStop', icon: 'searchToAdd', label: 'Add a Stop' },
];

interface Props {
  /** Where the leg begins. */
  stopId: string;
  /** Miles. */
  distance?: number;
  driveTimeString?: string | null;
  isOwner: boolean;
  dismissList(): void;
}

/** The way to the next stop, and what can be added on it. */
export function WaypointListItemLeg({ stopId, distance, driveTimeString, isOwner, dismissList }: Props) {
  const startAdding = useTripActionButtons();
  const add = (mode?: string) => {
    dismissList();
    startAdding(mode, stopId);
  };
  return (
    <View.Row alignItems="center" justifyContent="space-between" style={styles.leg}>
      <View.Column flexShrink>
        <Text.BodySmall textAlign="left">{Math.ceil(distance ?? 0)} miles</Text.BodySmall>
        {driveTimeString && (
          <Text.BodySmallSemiBold textAlign="left">{driveTimeString}</Text.BodySmallSemiBold>
        )}
      </View.Column>
      {isOwner && (
        <View.Row>
          {buttons.map(({ id, icon, label }) => (
            <ActionButton
              key={id}
              id={id}
              icon={icon}
              size="large"
              accessibilityLabel={label}
              onPress={add}
            />
          ))}
        </View.Row>
      )}
    </View.Row>
  );
}

const styles = ScaledStyleSheet.create({ leg: { minHeight: '52@vs', marginVertical: '@xLarge' } });
